import {type ReactNode, useEffect, useSyncExternalStore} from 'react';

import {Layer} from '@/components/LayerHost';
import Loader from '@/components/Loader';
import {standInSheet, watchStandIn} from '@/device/phoneWallet/standIn';
import {useText} from '@/hooks/useText';

import {CardEntrySheet} from './card/CardEntrySheet';
import {LookingSheet} from './LookingSheet';
import {usePayLabel} from './methods/usePayLabel';
import {PaymentPage} from './page/PaymentPage';
import {StandInWalletSheet} from './StandInWalletSheet';
import type {PaymentEngine} from './usePayment';

type Props = {
  payment: PaymentEngine;
  /** In place of "Pay" and the amount, on the card sheet's button. */
  payLabel?: string;
  aboveCardButton?: ReactNode;
};

/** All that a payment draws above its checkout. */
export function PaymentLayers({payment, payLabel, aboveCardButton}: Props) {
  const text = useText();
  const label = usePayLabel(payment, payment.shares.rest);
  const {terms, stage, isCardSheetOpen, closeCardSheet, payWith} = payment.view;
  const standIn = useSyncExternalStore(watchStandIn, standInSheet);
  // Left unanswered, it would come up in the next checkout.
  useEffect(() => () => standInSheet()?.dismiss(), []);
  return (
    <>
      <CardEntrySheet
        isOpen={isCardSheetOpen}
        offer={terms.offer}
        payLabel={payLabel ?? label}
        aboveButton={aboveCardButton}
        onPay={payWith}
        onClose={closeCardSheet}
      />
      {stage.name === 'working' && !standIn && (
        <Loader
          customMessage={text(
            'request_processing_message',
            'Please wait while we are processing your request',
          )}
        />
      )}
      <LookingSheet looking={stage.name === 'looking' ? stage : undefined} />
      <StandInWalletSheet sheet={stage.name === 'working' ? standIn : undefined} />
      {stage.name === 'page' && (
        <Layer>
          <PaymentPage
            open={stage.open}
            rules={terms.rules}
            payer={terms.offer.payer}
            onResult={stage.end}
          />
        </Layer>
      )}
    </>
  );
}
