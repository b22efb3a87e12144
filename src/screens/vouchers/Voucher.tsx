import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EmptyScreen} from '@/components/EmptyScreen';
import {List} from '@/components/List';
import {LoadFailure} from '@/components/LoadStates';
import {Page} from '@/components/Page';
import {PillTabs} from '@/components/PillTabs';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {SkeletonProductItem} from '@/screens/orders/shared/SkeletonProductItem';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getVouchers} from '@/store/vouchers/vouchersRequests';
import {selectVouchers, VoucherTab} from '@/store/vouchers/vouchersSlice';
import {hp, wp} from '@/utils/sizing';

import {useOpenVoucher} from './useOpenVoucher';
import {VoucherItem} from './VoucherItem';
import {useWalletCodeEntry} from './walletCodeEntry';

const LIST_OF = {
  [VoucherTab.ACTIVE]: 'active',
  [VoucherTab.USED]: 'used',
  [VoucherTab.EXPIRED]: 'expired',
} as const;

export default function Voucher() {
  const text = useText();
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const openVoucher = useOpenVoucher();
  const walletCode = useWalletCodeEntry();
  const placeholders = useAppSelector(state => state.splash.splashData.empty_placeholders);
  const [tab, setTab] = useState(VoucherTab.ACTIVE);
  const entries = useAppSelector(state => selectVouchers(state).vouchers[LIST_OF[tab]]);
  const {status, failure, retry} = useLoad(signal =>
    dispatch(getVouchers(undefined, {signal})).unwrap(),
  );

  const renderList = () => {
    if (status === 'loading') {
      return (
        <View style={styles.bones}>
          <SkeletonProductItem />
        </View>
      );
    }
    if (status === 'failed') {
      return <LoadFailure message={failure} onRetry={retry} />;
    }
    if (!entries?.length) {
      return <EmptyScreen placeholderObject={placeholders?.voucher_list} />;
    }
    return (
      <List
        key={tab}
        data={entries}
        keyExtractor={(_, index) => String(index)}
        renderItem={({item}) => <VoucherItem entry={item} onOpen={openVoucher} />}
        contentContainerStyle={{paddingBottom: insets.bottom + hp(16)}}
      />
    );
  };

  return (
    <Page
      title={text('my_vouchers', 'My Vouchers')}
      underBar={
        <PillTabs
          tabs={[
            {key: VoucherTab.ACTIVE, label: text('active', 'Active')},
            {key: VoucherTab.USED, label: text('used', 'Used')},
            {key: VoucherTab.EXPIRED, label: text('expired', 'Expired')},
          ]}
          chosen={tab}
          onChoose={setTab}
        />
      }>
      {walletCode && (
        <View style={styles.card}>
          <VoucherItem entry={walletCode} onOpen={openVoucher} />
        </View>
      )}
      <View style={[styles.card, styles.list]}>{renderList()}</View>
    </Page>
  );
}

const styles = StyleSheet.create({
  card: {marginTop: hp(8), overflow: 'hidden', borderRadius: wp(24), backgroundColor: colors.white},
  list: {flex: 1, borderBottomStartRadius: 0, borderBottomEndRadius: 0},
  bones: {padding: wp(16)},
});
