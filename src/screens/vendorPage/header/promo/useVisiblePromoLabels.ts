import {useExperiment} from '@/hooks/useExperiment';
import {useText} from '@/hooks/useText';
import {PAY_LATER_FLAG} from '@/payment/payLater/payLaterRules';
import type {PromoLabel} from '@/records/vendorPage';
import {isStampPromoType} from '@/screens/coffeeStamps/shared/useVendorStamps';
import {useLoyaltyExperiment} from '@/shop/pearls/useLoyaltyExperiment';
import {useOPsettings} from '@/shop/tags/coffeeStamps';
import {selectVendorPageField} from '@/store/cart/openVendor';
import {useAppSelector} from '@/store/hooks';

import {isOfType, PromoType} from './labelKinds';

/** A vendor's labels without those of features that this customer does not have. */
export function useVisiblePromoLabels(vendorId: number, showDeliverByVendorTag = false) {
  const text = useText();
  const labels = useAppSelector(state => selectVendorPageField(state, vendorId, 'promoLabels'));
  const mayHavePearls = useAppSelector(({auth, splash}) =>
    Boolean(auth.isLogin && splash.splashData.is_loyalty_program_enabled),
  );
  const hasPearls = useLoyaltyExperiment(mayHavePearls) && mayHavePearls;
  const {isCoffeeStampEnabled} = useOPsettings();
  const hasPayLaterSheet = useAppSelector(state =>
    Boolean(selectVendorPageField(state, vendorId, 'pay_later_widget')?.sheet),
  );
  const hasPayLater = useExperiment(PAY_LATER_FLAG).isOn && hasPayLaterSheet;

  const visible = (labels ?? []).filter(
    label =>
      (hasPearls || !isOfType(label, PromoType.PEARLS)) &&
      (hasPayLater || !isOfType(label, PromoType.PAY_LATER)) &&
      (isCoffeeStampEnabled || !isStampPromoType(label.promoType)),
  );
  const deliversItself: PromoLabel = {
    promoType: PromoType.DELIVER_BY,
    label: text('Delivery_By_Vendor', 'Delivered by the shop'),
    info: [],
  };
  return showDeliverByVendorTag ? [...visible, deliversItself] : visible;
}
