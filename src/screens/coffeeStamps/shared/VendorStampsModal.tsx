import {ButtonIconSecondary, ButtonPrimary, Cross, semanticSpacing} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CustomText} from '@/components/CustomText';
import type {ModalizeHandle} from '@/components/feedback/CustomModalize';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';

import {StampsRow} from './StampsRow';
import {useVendorStamps} from './useVendorStamps';

/** The open vendor's stamp card, and how far the next free drink is. */
export function VendorStampsModal({vendorId, ref}: {vendorId: number; ref: Ref<ModalizeHandle>}) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {colors, isArabic} = useDesignSystem();
  const {currentStamps, redeemAmount, readyToClaim, stickers, popup, vendorName} =
    useVendorStamps(vendorId);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));

  const left = String(Math.max(redeemAmount - currentStamps, 0));
  const place = vendorName && `${text('stamps_at', ' at ')}${vendorName}`;
  const usual = readyToClaim
    ? {
        title: text('stamps_ready_title', "You've Earned a Free Drink!"),
        line: text(
          'stamps_ready_text',
          "Choose a drink with the stamp badge and add it to your basket. We'll apply your reward automatically",
        ),
        button: text('stamps_choose_drink', 'Choose a drink'),
      }
    : {
        title: text('stamps_left_title', '{left} More Stamps to a Free Drink').replace(
          '{left}',
          left,
        ),
        line: text(
          'stamps_left_text',
          "You've earned {held} stamps{place}. Just {left} more to unlock a free drink",
        )
          .replace('{held}', String(currentStamps))
          .replace('{left}', left)
          .replace('{place}', () => place),
        button: text('stamps_got_it', 'Got it'),
      };
  const title = popup?.title || usual.title;

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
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
            close();
          }}
        />
        <StampsRow
          current={currentStamps}
          redeemAmount={redeemAmount}
          readyToClaim={readyToClaim}
          stickers={stickers}
        />
        <View style={styles.words}>
          <CustomText type="H2" textAlign="center" color={colors['text/base']}>
            {title}
          </CustomText>
          <CustomText type="P1" textAlign="center" color={colors['text/base']}>
            {popup?.sub_text || usual.line}
          </CustomText>
          {popup?.note ? (
            <CustomText type="P3" textAlign="center" color={colors['text/secondary']}>
              {popup.note}
            </CustomText>
          ) : null}
        </View>
        <ButtonPrimary
          fullWidth
          type="hero"
          arabic={isArabic}
          label={popup?.cta_text || usual.button}
          onPress={() => {
            haptic('impactMedium');
            close();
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
