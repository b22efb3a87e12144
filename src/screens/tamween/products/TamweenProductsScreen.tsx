import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent} from 'react';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {CustomText} from '@/components/CustomText';
import {EmptyScreen} from '@/components/EmptyScreen';
import {usePopUpAlert} from '@/components/feedback';
import {Page} from '@/components/Page';
import {PageList} from '@/components/PageBody';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {TamweenProduct} from '@/records/tamween';
import {SessionButton} from '@/screens/tamween/session/SessionButton';
import {recordTamween} from '@/screens/tamween/shared/events';
import {useRequestNewToken} from '@/screens/tamween/shared/useRequestNewToken';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {tamweenGetProducts} from '@/store/tamween/tamweenRequests';
import {
  selectTamweenIsTimeout,
  selectTamweenProducts,
  selectTamweenVendor,
} from '@/store/tamween/tamweenSlice';
import {wp} from '@/utils/sizing';

import {TamweenProductCard} from './TamweenProductCard';
import {ViewBasketFooter} from './ViewBasketFooter';

/** What the card is entitled to this month. */
export default function TamweenProductsScreen() {
  const text = useText();
  const dispatch = useAppDispatch();
  const vendor = useAppSelector(selectTamweenVendor);
  const products = useAppSelector(selectTamweenProducts);
  const isTimeout = useAppSelector(selectTamweenIsTimeout);
  const empty = useAppSelector(
    state => state.splash.splashData.empty_placeholders?.filtered_products,
  );
  const leave = useConfirmedLeaving();
  const {trigger} = useRequestNewToken();
  // Once the time is over, what was shown stays until there is a new code.
  const load = useLoad(async signal => {
    if (!isTimeout) {
      await dispatch(tamweenGetProducts(undefined, {signal})).unwrap();
    }
  }, isTimeout);
  const isFocused = useIsFocused();
  const askForCode = useEffectEvent(() => trigger());
  useEffect(() => {
    // Never over the checkout, which asks for itself.
    if (isTimeout && isFocused) {
      askForCode();
    }
  }, [isTimeout, isFocused]);

  return (
    <Page
      title={vendor?.name_english || text('tamween_home', 'Tamween Home')}
      onBack={leave}
      action={<SessionButton />}
      load={isTimeout ? undefined : load}
      bones={<Placeholder />}
      footer={<ViewBasketFooter />}>
      {products.length === 0 ? (
        <EmptyScreen icon="shopping-bag" placeholderObject={empty} />
      ) : (
        <PageList<TamweenProduct>
          data={products}
          numColumns={3}
          keyExtractor={(product, index) => `${index} ${product.id}`}
          ListHeaderComponent={
            <View style={styles.heading}>
              <CustomText type="H4" color={colors.TextSelected} accessibilityRole="header">
                {text('monthly_quota_items', 'Monthly Quota items')}
              </CustomText>
            </View>
          }
          renderItem={({item}) => (
            <TamweenProductCard
              product={{
                ...item,
                use_stock_system: item.use_stock_system || (vendor?.use_stock_system ?? 0),
              }}
            />
          )}
        />
      )}
    </Page>
  );
}

/** The way back asks first: the card's cart and its time are easily lost. */
function useConfirmedLeaving() {
  const text = useText();
  const goBack = useGoBack();
  const {openAlert, closeAlert} = usePopUpAlert();
  return () => {
    haptic();
    openAlert({
      title: text('confirm_leave_tamween', 'Are you sure you want to leave Tamween ?'),
      footerType: 'horizontal',
      buttons: [
        {
          label: text('yes', 'Yes'),
          onPress() {
            haptic();
            closeAlert();
            goBack();
            recordTamween('exit_dazura', 'ProductSearch');
          },
        },
        {
          label: text('cancel', 'Cancel'),
          variant: 'secondary',
          onPress() {
            haptic();
            closeAlert();
          },
        },
      ],
    });
  };
}

const Placeholder = () => (
  <View style={styles.bones}>
    <Bone width={180} height={24} />
    {[1, 2, 3].map(row => (
      <View key={row} style={styles.row}>
        {[1, 2, 3].map(column => (
          <View key={column} style={styles.card}>
            <Bone width="100%" height={100} radius={16} />
            <Bone width={70} height={14} />
            <Bone width={40} height={14} />
          </View>
        ))}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  heading: {paddingBottom: wp(12)},
  bones: {gap: wp(16), padding: wp(16)},
  row: {flexDirection: 'row', gap: wp(12)},
  card: {flex: 1, gap: wp(8)},
});
