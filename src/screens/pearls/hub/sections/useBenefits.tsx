import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {PearlBenefit} from '@/records/pearls';
import {BottomActionSheet} from '@/screens/pearls/rewards/sheet/BottomActionSheet';
import {useClubAction} from '@/screens/pearls/useClubAction';
import AnalyticService from '@/services/analytics/AnalyticService';

/** A benefit's card opens the sheet that explains it. */
export function useBenefits() {
  const text = useText();
  const follow = useClubAction();
  const {openModal, closeModal} = useCustomModal();

  function labelOf({is_upcoming, is_locked, info}: PearlBenefit) {
    if (is_upcoming) {
      return text('coming_soon', 'Coming Soon');
    }
    return is_locked
      ? text('locked', 'Locked')
      : info?.action_text || text('place_order', 'Place Order');
  }

  function placeOrder({id, info}: PearlBenefit) {
    haptic('impactLight');
    AnalyticService.recordEvent('loyalty_benefit_place_order_click', null, {benefit_id: id});
    closeModal();
    if (info?.action) {
      follow(info.action);
    }
  }

  function onBenefitPress(benefit: PearlBenefit) {
    const {id, landing_name, name, is_locked, info} = benefit;
    if (!info) {
      haptic('notificationError');
      return;
    }
    AnalyticService.recordEvent('loyalty_benefit_info_click', null, {
      benefit_id: id,
      benefit_name: landing_name || name,
    });
    haptic('impactLight');
    openModal({
      fullFlow: true,
      children: (
        <BottomActionSheet
          image={info.image}
          title={info.title}
          subtitle={info.description}
          description={info.footer}
          btn_label={labelOf(benefit)}
          buttonProps={{variant: 'surface_secondary', disabled: is_locked}}
          onPress={() => placeOrder(benefit)}
          closeModal={closeModal}
        />
      ),
    });
  }
  return {onBenefitPress};
}
