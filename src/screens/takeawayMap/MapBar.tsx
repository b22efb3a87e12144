import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {Gradient} from '@/components/Gradient';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {colors, WHITE} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

export const BAND_HEIGHT = (SCREEN_HEIGHT * 140) / 926;
const FADE = [WHITE, 'rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0)'] as const;

/** Floats over the top of a map. */
export function MapBar({title, subtitle}: {title: string; subtitle?: string | null}) {
  const text = useText();
  const goBack = useGoBack();
  const {top} = useSafeAreaInsets();
  usePageTitle(title);
  return (
    <>
      <Gradient colors={FADE} style={styles.band} />
      <View style={[styles.bar, {top: top + wp(10)}]}>
        <CircleButtonV2
          iconName={isRTL() ? 'arrow-right' : 'arrow-left'}
          accessibilityLabel={text('back', 'Back')}
          shadow
          onPress={goBack}
          style={styles.back}
        />
        <View style={styles.words}>
          <CustomText type="P1_BOLD" line={1} accessibilityRole="header">
            {title}
          </CustomText>
          {subtitle ? (
            <CustomText type="P3" color={colors.TextUnselected} line={1}>
              {subtitle}
            </CustomText>
          ) : null}
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {position: 'absolute', top: 0, width: '100%', height: BAND_HEIGHT, pointerEvents: 'none'},
  bar: {
    position: 'absolute',
    start: wp(16),
    end: wp(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    pointerEvents: 'box-none',
  },
  back: {backgroundColor: WHITE},
  words: {flex: 1, pointerEvents: 'none'},
});
