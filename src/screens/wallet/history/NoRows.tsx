import {LoadFailure} from '@/components/LoadStates';
import {RetryRow} from '@/components/RetryRow';
import type {WalletLoad} from '@/screens/wallet/useWallet';
import {NoTransactions} from '@/screens/wallet/visuals/EmptyBadge';

import {TransactionBones} from './WalletTransactionRow';

/** In place of a list without rows: there are none, they are on their way, or they did not come. */
export function NoRows({wallet: {isKnown, status, failure, retry}}: {wallet: WalletLoad}) {
  if (isKnown) {
    return (
      <>
        {status === 'failed' && <RetryRow failure={failure} retry={retry} />}
        <NoTransactions />
      </>
    );
  }
  return status === 'failed' ? (
    <LoadFailure message={failure} onRetry={retry} />
  ) : (
    <TransactionBones count={4} />
  );
}
