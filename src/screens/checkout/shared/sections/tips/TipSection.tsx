import {useState} from 'react';

import {ShowCustomTip} from './ShowCustomTip';
import {TippingInfo} from './TippingInfo';
import {TippingSection} from './TippingSection';
import {useTip} from './useTip';

type Props = {isOnCashOnDelivery: boolean; tipOrderCount?: number; isMultiOrder?: boolean};

/** Keep it mounted while it draws nothing: it holds the choice, and writes the applied tip. */
export function TipSection({isOnCashOnDelivery, tipOrderCount = 1, isMultiOrder = false}: Props) {
  const {tipping, tipTotal, onTipChange, onSwitchChange} = useTip(
    isOnCashOnDelivery,
    tipOrderCount,
  );
  const [sheet, setSheet] = useState<'info' | 'custom'>();
  if (!tipping?.amounts.length || isOnCashOnDelivery || tipOrderCount === 0) {
    return null;
  }
  const close = () => setSheet(undefined);
  return (
    <>
      <TippingSection
        tipping={tipping}
        tipAmount={tipTotal}
        isMultiOrder={isMultiOrder}
        onTipChange={onTipChange}
        onCustomPress={() => setSheet('custom')}
        onInfoPress={() => setSheet('info')}
        onSwitchChange={onSwitchChange}
      />
      <TippingInfo tipping={tipping} showRiderTipInfo={sheet === 'info'} onClose={close} />
      <ShowCustomTip
        tipping={tipping}
        showCustom={sheet === 'custom'}
        onClose={close}
        onTipChange={option => {
          onTipChange(option);
          close();
        }}
      />
    </>
  );
}
