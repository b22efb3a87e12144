import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {NOTHING_FOUND_IN} from '@/constants/emptyPlaceholders';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {hp, SCREEN_HEIGHT, SCREEN_WIDTH, wp} from '@/utils/sizing';

/** The server's picture and words for a menu without products. */
export function ListEmptyScreen({platform_id = 0}: {platform_id?: number}) {
  const text = useText();
  const goBack = useGoBack();
  const {theme} = useVerticalTheme();
  const {image, title, message, show_secondary_btn, secondary_btn_text} =
    useAppSelector(
      state =>
        state.splash.splashData.empty_placeholders?.[NOTHING_FOUND_IN[platform_id] ?? 'default'],
    ) ?? {};
  return (
    <View style={[styles.card, {backgroundColor: theme.container}]}>
      {image ? <Picture source={image} resizeMode="contain" style={styles.picture} /> : null}
      <CustomText type="H4" color={theme.text.primary} textAlign="center">
        {title || text('menu_nothing_found', 'Nothing Found')}
      </CustomText>
      <CustomText type="P2_MEDIUM" color={theme.text.secondary} textAlign="center">
        {message}
      </CustomText>
      {show_secondary_btn && (
        <ButtonV2 variant="secondary" size="small" onPress={goBack}>
          {secondary_btn_text}
        </ButtonV2>
      )}
    </View>
  );
}

const SIDE = SCREEN_WIDTH / 1.8;

const styles = StyleSheet.create({
  // It begins far down the page: in the middle of its own height the words would be out of sight.
  card: {
    alignItems: 'center',
    gap: hp(8),
    height: SCREEN_HEIGHT,
    padding: wp(24),
    borderRadius: hp(24),
  },
  picture: {width: SIDE, height: SIDE},
});
