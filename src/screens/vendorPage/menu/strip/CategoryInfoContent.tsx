import {ButtonSecondary} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Picture} from '@/components/Picture';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import type {Card} from '@/records/common';
import {hp, wp} from '@/utils/sizing';

const CLOSE = 'category_info_modal_close_button';

/** What the customer should know before ordering from a category. */
export function CategoryInfoContent({modal, onClose}: {modal?: Card; onClose: () => void}) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, hp(16));
  if (!modal) {
    return null;
  }
  return (
    <View style={[styles.column, {paddingBottom, backgroundColor: theme.container}]}>
      <Pressable
        accessibilityRole="button"
        aria-label={CLOSE}
        testID={CLOSE}
        hitSlop={8}
        onPress={onClose}
        style={({pressed}) => [
          styles.close,
          {backgroundColor: theme.card},
          pressed && styles.pressed,
        ]}>
        <Icon name="close-line" size={wp(20)} color={theme.text.primary} />
      </Pressable>
      {modal.image ? <Picture source={modal.image} style={styles.picture} /> : null}
      <CustomText
        type="H3"
        accessibilityRole="header"
        color={theme.text.primary}
        textAlign="center">
        {modal.title}
      </CustomText>
      <CustomText type="P1" color={theme.text.secondary} textAlign="center">
        {modal.description}
      </CustomText>
      <View style={styles.button}>
        <ButtonSecondary
          size="lg"
          fullWidth
          arabic={isRTL()}
          label={text('got_it', 'Got it')}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: hp(12), paddingTop: hp(36), paddingHorizontal: wp(16)},
  close: {
    position: 'absolute',
    zIndex: 1,
    top: hp(16),
    end: wp(16),
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
  },
  pressed: {opacity: 0.8},
  picture: {width: wp(140), height: wp(140), marginBottom: hp(4), borderRadius: wp(70)},
  button: {alignSelf: 'stretch', marginTop: hp(12)},
});
