import {useState} from 'react';

import {ShowCustomTip} from './ShowCustomTip';
import {TippingInfo} from './TippingInfo';
import {TippingSection} from './TippingSection';
import type {Tip} from './useTip';

type Props = {tip: Tip; isMultiOrder?: boolean};

export function TipSection({tip, isMultiOrder = false}: Props) {
  const {tipping, tip_amount, onTipChange, onSwitchChange} = tip;
  const [sheet, setSheet] = useState<'info' | 'custom'>();
  if (!tipping) {
    return null;
  }
  const close = () => setSheet(undefined);
  return (
    <>
      <TippingSection
        tipping={tipping}
        tipAmount={tip_amount}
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
