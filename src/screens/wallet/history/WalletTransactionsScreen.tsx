import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {List} from '@/components/List';
import {RetryRow} from '@/components/RetryRow';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useGoBack} from '@/hooks/useGoBack';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {SavedCards} from '@/screens/wallet/cards/SavedCards';
import {useOnFocus, useWalletParams} from '@/screens/wallet/navigation';
import {useWallet} from '@/screens/wallet/useWallet';
import {WalletSheetNavBar} from '@/screens/wallet/visuals/bars';
import {WalletPage} from '@/screens/wallet/visuals/WalletPage';
import {recordCardListOpened, recordTransactionListOpened} from '@/store/wallet/walletAnalytics';
import {PAGE_SIZE} from '@/store/wallet/walletRequests';

import {NoRows} from './NoRows';
import {ROW_HEIGHT, TransactionBones, WalletTransactionRow} from './WalletTransactionRow';

/** All transactions, or the saved cards. */
export default function WalletTransactionsScreen() {
  const text = useText();
  const goBack = useGoBack();
  const isCards = useWalletParams<'WalletTransactions'>()?.mode === 'cards';
  useOnFocus(isCards ? recordCardListOpened : recordTransactionListOpened);
  const title = isCards
    ? text('wallet_Added_Cards', 'My cards')
    : text('wallet_transactions', 'Transactions');
  return (
    <WalletPage isModal bar={<WalletSheetNavBar title={title} onClose={goBack} />}>
      {isCards ? <Cards /> : <Transactions />}
    </WalletPage>
  );
}

function Cards() {
  const wallet = useWallet(useIsFocused());
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
      {wallet.isKnown ? (
        <SavedCards cards={wallet.walletData.cards?.data2 ?? []} />
      ) : (
        <NoRows wallet={wallet} />
      )}
    </ScrollView>
  );
}

function Transactions() {
  const currency = useCurrency();
  const paddingBottom = useSafeAreaInsets().bottom + 16;
  // The list is asked for from its start each time, so a new transaction cannot shift the pages.
  const [end, setEnd] = useState(PAGE_SIZE);
  const wallet = useWallet(useIsSeen(), end);
  const {history = []} = wallet.walletData;
  if (history.length === 0) {
    return <NoRows wallet={wallet} />;
  }
  const showMore = () => {
    if (wallet.isCut) {
      wallet.retry();
    } else if (history.length >= end) {
      setEnd(history.length + PAGE_SIZE);
    }
  };
  const isAwaitingMore = end > PAGE_SIZE && wallet.status === 'loading';
  return (
    <>
      {wallet.status === 'failed' && <RetryRow {...wallet} />}
      <List
        data={history}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item}) => <WalletTransactionRow item={item} currency={currency} />}
        estimatedItemSize={ROW_HEIGHT}
        onEndReached={showMore}
        ListFooterComponent={isAwaitingMore ? <TransactionBones count={1} /> : null}
        contentContainerStyle={{paddingBottom}}
      />
    </>
  );
}

const styles = StyleSheet.create({cards: {flexGrow: 1}});
