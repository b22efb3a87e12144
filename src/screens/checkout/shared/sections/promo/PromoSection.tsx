import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {usePopUpAlert} from '@/components/feedback';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

import type {Promo} from './usePromoCode';
import {type Suggestion, VoucherSheet} from './VoucherSheet';

type Props = {
  promo: Promo;
  /** Codes are taken. An applied one can be removed also when they are not. */
  isOffered?: boolean;
  suggestions?: readonly Suggestion[];
  /** What the back end says of codes in general, and of the applied one. */
  hint?: string;
  info?: string;
};

export function PromoSection({promo, isOffered = true, suggestions = [], hint, info}: Props) {
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();
  const {appliedPromoCode: code} = promo;
  if (!isOffered && !code) {
    return null;
  }
  const removeLabel = text('Promo_Code_remove', 'Remove');

  const askToRemove = () => {
    promo.closeEntry();
    openAlert({
      title: text('checkout_voucher_remove', 'Remove this voucher?'),
      message: text('checkout_voucher_remove_about', 'Your order will lose its discount.'),
      footerType: 'horizontal',
      buttons: [
        {label: text('CANCEL', 'Cancel'), variant: 'secondary', onPress: closeAlert},
        {
          label: removeLabel,
          onPress() {
            closeAlert();
            void promo.remove();
          },
        },
      ],
    });
  };

  return (
    <Card>
      {code ? (
        <OptionRow
          icon="checkbox-circle-fill"
          iconColor={colors.success}
          title={code.toUpperCase()}
          subtitle={info || text('checkout_voucher_applied', 'Voucher applied')}
          onPress={promo.openEntry}
          end={
            <ButtonV2 size="xs" variant="error" onPress={askToRemove}>
              {removeLabel}
            </ButtonV2>
          }
        />
      ) : (
        <OptionRow
          icon="coupon"
          iconColor={colors.primary}
          title={text('add_voucher', 'Add Voucher')}
          subtitle={hint || text('checkout_voucher_hint', 'Have a code? Save on this order')}
          onPress={promo.openEntry}
        />
      )}
      <VoucherSheet
        promo={promo}
        info={info}
        suggestions={isOffered ? suggestions : []}
        onRemove={askToRemove}
      />
    </Card>
  );
}
