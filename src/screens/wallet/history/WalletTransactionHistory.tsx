import {ButtonSecondary} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {RetryRow} from '@/components/RetryRow';
import {useCurrency} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';
import {useWalletNavigation} from '@/screens/wallet/navigation';
import type {WalletLoad} from '@/screens/wallet/useWallet';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {PAGE_SIZE} from '@/store/wallet/walletRequests';
import {hp} from '@/utils/sizing';

import {NoRows} from './NoRows';
import {WalletTransactionRow} from './WalletTransactionRow';

/** The latest transactions, at the foot of the home. They scroll with it. */
export function WalletTransactionHistory({wallet}: {wallet: WalletLoad}) {
  const text = useText();
  const {c, arabic} = useWalletDs();
  const currency = useCurrency();
  const navigation = useWalletNavigation();
  const paddingBottom = useSafeAreaInsets().bottom + 16;
  const latest = wallet.walletData.history?.slice(0, PAGE_SIZE) ?? [];
  return (
    <View style={[styles.panel, {backgroundColor: c['surface/base'], paddingBottom}]}>
      {latest.length > 0 && wallet.status === 'failed' && <RetryRow {...wallet} />}
      {latest.length === 0 && <NoRows wallet={wallet} />}
      {latest.map((item, index) => (
        <WalletTransactionRow key={index} item={item} currency={currency} />
      ))}
      {latest.length === PAGE_SIZE && (
        <View style={styles.more}>
          <ButtonSecondary
            fullWidth
            arabic={arabic}
            label={text('wallet_all_transactions', 'See all')}
            onPress={() => navigation.navigate('WalletTransactions')}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginTop: 18,
    paddingTop: hp(15),
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
  },
  more: {marginTop: 8, paddingHorizontal: 16},
});
