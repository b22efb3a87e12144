// Two wallets may be open, one of them over the assistant's chat: the one in front tells.

import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {useText} from '@/hooks/useText';
import {fill} from '@/screens/wallet/wording';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {recordFamilyContactAddClicked} from '@/store/wallet/walletAnalytics';
import {
  clearPendingTransferError,
  clearPendingTransferSuccess,
  selectWallet,
} from '@/store/wallet/walletSlice';

import {FamilyOffer} from './FamilyOffer';
import {ResultSheet} from './ResultSheet';
import {useDoubtText} from './useDoubtText';

/** The transfer that waits to be shown by the sheet with, or without, the offer to add its recipient. */
function useSuccessSheet(withOffer: boolean) {
  const dispatch = useAppDispatch();
  const text = useText();
  const isFocused = useIsFocused();
  const pending = useAppSelector(state => selectWallet(state).pendingTransferSuccess);
  const isMeant = isFocused && pending?.promptAddToFamily === withOffer;
  const sent = isMeant && pending.amount > 0 ? pending : null;
  const words = text('wallet_transfer_sent_to', '{currency} {amount} sent to {name}');
  const sheet = {
    isOpen: sent !== null,
    outcome: 'sent',
    message: sent
      ? fill(words, {currency: sent.currency, amount: sent.amount, name: sent.recipientName})
      : '',
    onClose: () => void dispatch(clearPendingTransferSuccess()),
  } as const;
  return {sent, sheet};
}

export function WalletTransferSuccessSheet() {
  return <ResultSheet {...useSuccessSheet(false).sheet} />;
}

export function WalletTransferFamilyPromptSheet() {
  const {sent, sheet} = useSuccessSheet(true);
  useEffect(() => {
    if (sent) {
      recordFamilyContactAddClicked({family_contact_add_source: 'transfer_success_screen'});
    }
  }, [sent]);
  return (
    <ResultSheet {...sheet}>
      {sent && (
        <FamilyOffer key={sent.callingCode + sent.mobile} sent={sent} onAdded={sheet.onClose} />
      )}
    </ResultSheet>
  );
}

export function WalletTransferErrorSheet() {
  const dispatch = useAppDispatch();
  const doubtText = useDoubtText();
  const isFocused = useIsFocused();
  const failed = useAppSelector(state => selectWallet(state).pendingTransferError);
  return (
    <ResultSheet
      isOpen={isFocused && failed !== null}
      outcome="failed"
      message={failed?.message ?? ''}
      caption={failed?.isInDoubt ? doubtText : undefined}
      onClose={() => dispatch(clearPendingTransferError())}
    />
  );
}
