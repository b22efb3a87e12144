import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Layer} from '@/components/LayerHost';
import {useText} from '@/hooks/useText';

import {useSavePartnerReceipt} from './useSavePartnerReceipt';

type Props = {redemptionId: number | string; label?: string};

export function SaveReceiptButton({redemptionId, label}: Props) {
  const text = useText();
  const {isSaving, savePartnerReceipt, PartnerReceiptCaptureHost} = useSavePartnerReceipt();
  return (
    <>
      <ButtonV2
        variant="dark"
        size="medium"
        isLoading={isSaving}
        onPress={() => void savePartnerReceipt(redemptionId)}>
        {label || text('download_as_image', 'Download as Image')}
      </ButtonV2>
      {/* A sheet or a scroll view would clip the receipt, and the picture would be empty. */}
      {PartnerReceiptCaptureHost && <Layer>{PartnerReceiptCaptureHost}</Layer>}
    </>
  );
}
