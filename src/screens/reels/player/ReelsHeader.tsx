import {ChevronBack, typography} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Gradient} from '@/components/Gradient';
import {usePageTitle} from '@/components/headers/usePageTitle';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {REEL_NAV_BAR_PADDING} from '@/screens/reels/constants';
import {wp} from '@/utils/sizing';

import {LIGHT} from './overVideo';
import {ReelIconButton} from './ReelIconButton';
import type {ReelIconProps} from './reelIcons';

const BackIcon = (props: ReelIconProps) => <ChevronBack {...props} arabic={isRTL()} />;

export function ReelsHeader({title}: {title: string}) {
  const text = useText();
  const {top} = useSafeAreaInsets();
  const goBack = useGoBack();
  usePageTitle(title);
  return (
    <View style={[styles.header, {paddingTop: top + REEL_NAV_BAR_PADDING}]}>
      {/* The title stays readable on a bright video. */}
      <Gradient
        colors={[LIGHT['overlay/m-inverse'], LIGHT['surface/base-inverse-transparent']]}
        style={[StyleSheet.absoluteFill, styles.untouchable]}
      />
      <View style={styles.side}>
        <ReelIconButton
          testID="previous_page_button"
          accessibilityLabel={text('go_back')}
          icon={BackIcon}
          onPress={goBack}
        />
      </View>
      <TokenText
        accessibilityRole="header"
        aria-level={1}
        type={typography.bodyM.bold}
        color="text/base-inverse-constant"
        numberOfLines={1}
        isCentred
        style={styles.title}>
        {title}
      </TokenText>
      <View style={[styles.side, styles.untouchable]} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: REEL_NAV_BAR_PADDING,
    width: '100%',
    padding: REEL_NAV_BAR_PADDING,
    pointerEvents: 'box-none',
  },
  side: {alignItems: 'center', justifyContent: 'center', width: wp(44), height: wp(44)},
  title: {flex: 1},
  untouchable: {pointerEvents: 'none'},
});
