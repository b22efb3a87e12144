import {ButtonSecondary, semanticSpacing, typography} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {SheetBar} from '@/components/headers/SheetBar';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme';
import {useText} from '@/hooks/useText';

type Props = {
  ref?: Ref<ModalizeHandle>;
  content?: {title?: string; description?: string};
  /** Runs after the button has closed the sheet. */
  onActionPress?: () => void;
  buttonLabel?: string;
};

/** The terms and conditions of a reward or a voucher. */
export function TCSheet({ref, content, onActionPress, buttonLabel}: Props) {
  const text = useText();
  const {colors, locale, isArabic} = useDesignSystem();
  const insets = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(Boolean(content)), close}));
  if (!content) {
    return null;
  }

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={content.title}
      backgroundColor={colors['surface/base']}
      header={<SheetBar title={content.title ?? ''} onBack={close} />}>
      <View
        style={[styles.body, {paddingBottom: Math.max(insets.bottom, semanticSpacing.layout.s)}]}>
        {content.description ? (
          <CustomText
            enableHighlight
            style={[typography.bodyM.regular[locale], {color: colors['text/base']}]}>
            {content.description}
          </CustomText>
        ) : null}
        <ButtonSecondary
          fullWidth
          arabic={isArabic}
          label={buttonLabel ?? text('back_to_voucher', 'Back to Voucher')}
          onPress={() => {
            close();
            onActionPress?.();
          }}
        />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: {gap: semanticSpacing.layout.l, padding: semanticSpacing.layout.m},
});
