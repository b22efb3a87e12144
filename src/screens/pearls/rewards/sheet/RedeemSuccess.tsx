import {useCustomModal} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {PearlRedeemable} from '@/records/pearls';
import type {PearlRedeemResult} from '@/records/pearlsClub';
import {useClubAction} from '@/screens/pearls/useClubAction';
import AnalyticService from '@/services/analytics/AnalyticService';

import {BottomActionSheet} from './BottomActionSheet';

type Props = {reward: PearlRedeemable; result: PearlRedeemResult};

/** What the pearls have bought. It navigates by itself, as the screen below it may have closed. */
export function RedeemSuccess({reward, result}: Props) {
  const text = useText();
  const {closeModal} = useCustomModal();
  const follow = useClubAction();

  const goOn = () => {
    AnalyticService.recordEvent('loyalty_benefit_place_order_click', null, {benefit_id: reward.id});
    closeModal();
    haptic('impactLight');
    if (result.action) {
      follow(result.action);
    }
  };

  return (
    <BottomActionSheet
      isRedeemSuccess
      title={result.title || reward.name}
      image={result.image || reward.image}
      image_type={result.image_type || 'uri'}
      subtitle={result.description}
      footer={result.footer}
      voucher={result.voucher_code}
      downloadId={result.download_action?.redemption_id}
      downLoadBtnLabel={
        result.download_action_text || text('download_as_image', 'Download as Image')
      }
      btn_label={result.action_text || text('place_order', 'Place Order')}
      buttonProps={{variant: 'surface_secondary'}}
      onPress={goOn}
      closeModal={closeModal}
    />
  );
}
