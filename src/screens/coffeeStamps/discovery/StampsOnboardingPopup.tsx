import {ButtonIconSecondary, ButtonPrimary, Cross, semanticSpacing} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {StampsOnboardingInfo} from '@/records/listingEntries';
import {wp} from '@/utils/sizing';

type Props = {
  info: StampsOnboardingInfo;
  isOpen: boolean;
  onClose: () => void;
  onCtaPress: () => void;
};

/** How stamps work, in the operator's words. */
export function StampsOnboardingPopup({info, isOpen, onClose, onCtaPress}: Props) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {colors, isArabic} = useDesignSystem();
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={info.title}
      handle="over"
      backgroundColor={colors['surface/base']}>
      <View style={[styles.content, {paddingBottom: insets.bottom + layout.m}]}>
        <ButtonIconSecondary
          size="md"
          icon={<Cross />}
          accessibilityLabel={text('close', 'Close')}
          style={styles.close}
          onPress={() => {
            haptic('impactLight');
            onClose();
          }}
        />
        {info.image ? (
          <Picture source={info.image} resizeMode="contain" style={styles.picture} />
        ) : null}
        <View style={styles.words}>
          <CustomText type="H2" textAlign="center" color={colors['text/base']}>
            {info.title}
          </CustomText>
          <CustomText type="P1" textAlign="center" color={colors['text/base']}>
            {info.description}
          </CustomText>
        </View>
        <ButtonPrimary
          fullWidth
          type="hero"
          arabic={isArabic}
          label={info.action_text || text('open_map', 'Open Map')}
          onPress={() => {
            haptic('impactMedium');
            onClose();
            onCtaPress();
          }}
        />
      </View>
    </Sheet>
  );
}

const {layout} = semanticSpacing;
const styles = StyleSheet.create({
  content: {gap: layout.m, padding: layout.m},
  close: {alignSelf: 'flex-end'},
  picture: {alignSelf: 'center', width: wp(300), height: wp(190)},
  words: {gap: layout.xs, padding: layout.xs},
});
