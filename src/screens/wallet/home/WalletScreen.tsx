import {useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useIsSeen} from '@/hooks/useIsSeen';
import {useText} from '@/hooks/useText';
import {SavedCardsSheet} from '@/screens/wallet/cards/SavedCardsSheet';
import {WalletTransactionHistory} from '@/screens/wallet/history/WalletTransactionHistory';
import {useWalletNavigation, useWalletParams} from '@/screens/wallet/navigation';
import {VoucherSheet} from '@/screens/wallet/topUp/VoucherSheet';
import {useWallet} from '@/screens/wallet/useWallet';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {recordWalletOpened} from '@/store/wallet/walletAnalytics';
import {fromPlaceOrder} from '@/store/wallet/walletSlice';

import {getWalletOpenSource} from './openSource';
import {useFamilyNotice} from './useFamilyNotice';
import {WalletFamilySection} from './WalletFamilySection';
import {type QuickAction, WalletHero} from './WalletHero';

export default function WalletScreen() {
  const text = useText();
  const {c} = useWalletDs();
  const {top} = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const navigation = useWalletNavigation();
  const params = useWalletParams<'Wallet'>();
  const {currency} = useCurrencyFormatter();
  const name = useAppSelector(state => state.auth.userData.customer_name);
  const wallet = useWallet(useIsSeen());
  const notice = useFamilyNotice();
  const [sheet, showSheet] = useState<'cards' | 'voucher' | null>(
    params?.type === 'WALLETCODE' ? 'voucher' : null,
  );

  const recordOpening = useEffectEvent(() => recordWalletOpened(getWalletOpenSource(params)));
  useEffect(() => recordOpening(), []);

  const {current_balance, cards, family_members = []} = wallet.walletData;
  const savedCards = cards?.data2 ?? [];
  const quickActions: QuickAction[] = [
    {
      key: 'deposit',
      label: text('wallet_deposit', 'Top up'),
      onPress: () => navigation.navigate('Deposit', {deposit_click_source: 'wallet'}),
    },
    {
      key: 'transfer',
      label: text('wallet_transfer', 'Transfer'),
      onPress: () => navigation.navigate('Gift'),
    },
    {
      key: 'redeem',
      label: text('redeems', 'Redeem'),
      onPress: () => showSheet('voucher'),
    },
  ];

  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="light-content" />
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={{backgroundColor: c['surface/brand-strong']}}
        contentContainerStyle={styles.page}>
        <WalletHero
          navTitle={text('My_wallet', 'My wallet')}
          customerName={name ?? ''}
          balanceLabel={wallet.isKnown ? currency(current_balance) : '—'}
          quickActions={quickActions}
          transactionsTitle={text('wallet_transactions', 'Transactions')}
          transactionsSubtitleLine1={text('wallet_transactions_line_1', 'All your money,')}
          transactionsSubtitleLine2={text('wallet_transactions_line_2', 'in and out')}
          onTransactionsPress={() => navigation.navigate('WalletTransactions')}
          cardsTitle={text('wallet_Added_Cards', 'My cards')}
          onCardsPress={() => showSheet('cards')}
          cardPreviews={savedCards.map(({card_number}) => ({lastFour: card_number.slice(-4)}))}
          emptyCardsLabel={wallet.isKnown ? text('no_card_added_yet') : ''}
          noticeTitle={notice}
        />
        <WalletFamilySection members={family_members} />
        <WalletTransactionHistory wallet={wallet} />
        <SavedCardsSheet
          isOpen={sheet === 'cards'}
          cards={savedCards}
          onClose={() => showSheet(null)}
        />
        <VoucherSheet
          isOpen={sheet === 'voucher'}
          onClose={() => showSheet(null)}
          onAcknowledged={() => dispatch(fromPlaceOrder(false))}
        />
      </ScrollView>
      <View style={[styles.clock, {height: top, backgroundColor: c['surface/brand-base']}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  page: {flexGrow: 1},
  // What scrolls would run behind the phone's white clock. Raised a little, clear of the back button.
  clock: {position: 'absolute', top: -4, start: 0, end: 0},
});
