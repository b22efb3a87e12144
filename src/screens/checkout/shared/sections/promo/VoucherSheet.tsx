import {Platform, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Form} from '@/components/form/Form';
import {Input} from '@/components/form/Input';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetPane} from '@/components/sheet/SheetPane';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

import type {Promo} from './usePromoCode';

export type Suggestion = {code: string; message?: string};
type Props = {
  promo: Promo;
  info?: string;
  suggestions: readonly Suggestion[];
  onRemove: () => void;
};

export function VoucherSheet({promo, info, suggestions, onRemove}: Props) {
  const text = useText();
  const title = text('add_voucher', 'Add Voucher');
  const hasSuggestions = suggestions.length > 0;
  const isEmpty = promo.promoCodeText === '';
  return (
    <Sheet
      isOpen={promo.showPromoEntry}
      onClose={promo.closeEntry}
      title={title}
      handle="none"
      // No drag closes it.
      closingSpeed={Infinity}
      cornerRadius={40}>
      <SheetBody>
        <Form onSubmit={promo.handlePromoApply}>
          <Input
            label={text('Enter_Promo_Code')}
            autoCapitalize="characters"
            autoCorrect={false}
            value={promo.promoCodeText}
            onChangeText={promo.SetPromoCodeText}
          />
        </Form>
        {info ? (
          <CustomText type="P3_MEDIUM" color={colors.primary} style={styles.info}>
            {info}
          </CustomText>
        ) : null}
        <ButtonV2
          size="medium"
          disabled={isEmpty && hasSuggestions}
          isLoading={promo.promoApplying}
          onPress={promo.handlePromoApply}
          style={isEmpty && styles.faint}>
          {text('Apply_Voucher', 'Apply')}
        </ButtonV2>
        {hasSuggestions && (
          <>
            <CustomText type="H5" accessibilityRole="header" style={styles.heading}>
              {text('choose_from_available', 'Choose From Available')}
            </CustomText>
            <SheetPane style={styles.list}>
              {suggestions.map((item, index) => (
                <View key={item.code} style={[styles.row, index > 0 && styles.separated]}>
                  <CupponRow item={item} promo={promo} onRemove={onRemove} />
                </View>
              ))}
            </SheetPane>
          </>
        )}
      </SheetBody>
    </Sheet>
  );
}

function CupponRow({
  item,
  promo,
  onRemove,
}: Pick<Props, 'promo' | 'onRemove'> & {item: Suggestion}) {
  const text = useText();
  const isApplied = item.code.toLowerCase() === promo.appliedPromoCode.toLowerCase();
  const label = isApplied
    ? text('Promo_Code_remove', 'Remove')
    : text('apply_Promo_Code_from_list', 'Apply');
  return (
    <OptionRow
      icon="coupon"
      iconColor={colors.primary}
      title={item.code}
      subtitle={item.message}
      end={
        <ButtonV2
          size="xs"
          variant={isApplied ? 'error' : 'secondary'}
          icon={isApplied ? 'close' : undefined}
          iconPosition="end"
          accessibilityLabel={`${label} ${item.code}`}
          onPress={isApplied ? onRemove : () => promo.applySuggestion(item.code)}>
          {label}
        </ButtonV2>
      }
    />
  );
}

const styles = StyleSheet.create({
  info: {padding: 12, borderRadius: 12, backgroundColor: colors.app.pearls.card2},
  faint: {opacity: 0.3},
  heading: {marginTop: 12},
  list: {maxHeight: Platform.OS === 'android' ? 230 : 250},
  row: {paddingVertical: 10},
  separated: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.border},
});
