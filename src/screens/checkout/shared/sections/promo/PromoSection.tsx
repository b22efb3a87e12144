import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CheckoutCard} from '@/components/CheckoutCard';
import {usePopUpAlert} from '@/components/feedback';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectVerified} from '@/store/orderPlacing/orderPlacingSlice';

import type {Promo} from './usePromoCode';
import {VoucherSheet} from './VoucherSheet';

export function PromoSection({promo}: {promo: Promo}) {
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();
  const reply = useAppSelector(selectVerified);
  const {appliedPromoCode: code} = promo;
  if (!reply || (reply.isOnPromoCode !== 1 && !code)) {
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
    <CheckoutCard>
      {code ? (
        <OptionRow
          icon="checkbox-circle-fill"
          iconColor={colors.success}
          title={code.toUpperCase()}
          subtitle={reply.voucher_info || text('checkout_voucher_applied', 'Voucher applied')}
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
          subtitle={
            reply.offer_message_en ||
            text('checkout_voucher_hint', 'Have a code? Save on this order')
          }
          onPress={promo.openEntry}
        />
      )}
      <VoucherSheet
        promo={promo}
        info={reply.voucher_info}
        suggestions={reply.isOnPromoCode === 1 ? reply.coupon_suggestions : []}
        onRemove={askToRemove}
      />
    </CheckoutCard>
  );
}
