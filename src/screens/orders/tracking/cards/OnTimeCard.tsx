import {useState} from 'react';

import {SectionCard} from '@/components/SectionCard';
import {useGo} from '@/hooks/useGo';
import type {OrderTrackReply} from '@/records/orderTrack';
import {OnTimeAssurance} from '@/screens/orders/onTime/OnTimeAssurance';
import {OnTimeVouchersModal} from '@/screens/orders/onTime/OnTimeVouchersModal';

/** The promise of an order on time. It opens the order's vouchers, or else explains itself. */
export function OnTimeCard({dataResponse: {ontime, vouchers}}: {dataResponse: OrderTrackReply}) {
  const go = useGo();
  const [isOpen, setOpen] = useState(false);
  if (!ontime) {
    return null;
  }
  function explain() {
    setOpen(false);
    go('Private', 'OnTimeLandingPage');
  }
  return (
    <SectionCard>
      <OnTimeAssurance {...ontime} onPress={vouchers ? () => setOpen(true) : explain} />
      <OnTimeVouchersModal
        vouchersData={vouchers}
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        onMoreDetail={explain}
        handleGoToVouchers={() => {
          setOpen(false);
          go('Common', 'Vouchers');
        }}
      />
    </SectionCard>
  );
}
