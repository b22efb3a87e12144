import {ButtonIconSecondary, ButtonPrimary, Cross, semanticSpacing} from '@brevant/design-system';
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';

type Props = {
  isOpen: boolean;
  onClose: () => void;
  title?: string;
  description?: string;
  note?: string;
  buttonLabel: string;
  /** The button closes the sheet; this is what follows. */
  onButtonPress?: () => void;
  /** Stands above the words. */
  children: ReactNode;
};

/** The frame of the sheets that explain stamps: a picture or a card, words and one button. */
export function StampSheet(props: Props) {
  const {isOpen, onClose, title, description, note, buttonLabel, onButtonPress, children} = props;
  const text = useText();
  const insets = useSafeAreaInsets();
  const {colors, isArabic} = useDesignSystem();
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      label={title}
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
        {children}
        <View style={styles.words}>
          <CustomText type="H2" textAlign="center" color={colors['text/base']}>
            {title}
          </CustomText>
          <CustomText type="P1" textAlign="center" color={colors['text/base']}>
            {description}
          </CustomText>
          {note ? (
            <CustomText type="P3" textAlign="center" color={colors['text/secondary']}>
              {note}
            </CustomText>
          ) : null}
        </View>
        <ButtonPrimary
          fullWidth
          type="hero"
          arabic={isArabic}
          label={buttonLabel}
          onPress={() => {
            haptic('impactMedium');
            onClose();
            onButtonPress?.();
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
  words: {gap: layout.xs, padding: layout.xs},
});
