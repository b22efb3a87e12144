import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {PageTitle} from '@/components/headers/PageTitle';
import {List} from '@/components/List';
import {PlatformType} from '@/constants/enumerations';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {ProgressCart} from '@/shop/cart/ProgressCart';
import {useProgressCartCTA} from '@/shop/cart/useProgressCartCTA';
import {useAppSelector} from '@/store/hooks';
import {selectPrimeVendorCategories, selectPrimeVendorsList} from '@/store/prime/primeSelectors';
import {hp, wp} from '@/utils/sizing';

import {AppBar} from './AppBar';
import {PrimeVendorCard} from './cards/PrimeVendorCard';
import {PrimeHeader} from './header/PrimeHeader';
import {PrimeListEnd} from './PrimeListEnd';
import {useOpenPrimeVendor} from './useOpenPrimeVendor';
import {usePrimeTheme} from './usePrimeTheme';
import {usePrimeVendors} from './usePrimeVendors';
import {usePrimeContext, withPrimeAnimation} from './welcome/PrimeAnimationProvider';
import {Reveal} from './welcome/Reveal';

const ITEM_HEIGHT = hp(360);
const CART = {platformScopeId: PlatformType.PRIME, isSearch: true};
const CART_BUTTON = hp(72);

function PrimeVerticalScreen() {
  const text = useText();
  const theme = usePrimeTheme();
  const {top, bottom} = useSafeAreaInsets();
  const {isWelcomeAnimationCompleted} = usePrimeContext();
  const {loadMore, retry} = usePrimeVendors();
  const openVendor = useOpenPrimeVendor('View Prime Vendor', 'PRIME_VERTICAL');
  const vendors = useAppSelector(selectPrimeVendorsList);
  const sectionCount = useAppSelector(state => selectPrimeVendorCategories(state).length);
  const {showCart} = useProgressCartCTA(CART);
  // Once the first card is there, the others need not wait for their turn.
  const [skipDelay, setSkipDelay] = useState(false);
  const firstTurn = sectionCount > 0 ? sectionCount + 1 : 0;
  const hasCartButton = showCart && isWelcomeAnimationCompleted && vendors.length > 0;
  const listEnd = <PrimeListEnd onRetry={retry} />;

  function open(vendor: Vendor) {
    haptic('impactLight');
    openVendor(vendor);
  }

  return (
    <View style={[styles.page, {backgroundColor: theme.background}]}>
      <AppBar />
      <PageTitle title={text('vendor_card_prime', 'PRIME')} />
      <View pointerEvents={isWelcomeAnimationCompleted ? 'auto' : 'none'} style={styles.page}>
        <List
          data={vendors}
          keyExtractor={({id}) => String(id)}
          estimatedItemSize={ITEM_HEIGHT}
          renderItem={({item, index}) => (
            <Reveal
              index={firstTurn + index}
              skipDelay={skipDelay}
              onAnimationComplete={index === 0 ? () => setSkipDelay(true) : undefined}
              style={styles.card}>
              <PrimeVendorCard vendor={item} onPress={open} />
            </Reveal>
          )}
          ListHeaderComponent={<PrimeHeader />}
          ListEmptyComponent={listEnd}
          ListFooterComponent={vendors.length > 0 ? listEnd : null}
          onEndReached={loadMore}
          onEndReachedThreshold={0.25}
          contentContainerStyle={{
            paddingTop: top + hp(76),
            paddingBottom: Math.max(bottom, hp(24)) + (hasCartButton ? CART_BUTTON : 0),
          }}
          testID="prime_list"
        />
      </View>
      {hasCartButton && (
        <Reveal index={4} skipDelay style={StyleSheet.absoluteFill}>
          <ProgressCart {...CART} isPrime />
        </Reveal>
      )}
    </View>
  );
}

export default withPrimeAnimation(PrimeVerticalScreen);

const styles = StyleSheet.create({
  page: {flex: 1},
  card: {paddingHorizontal: wp(16), paddingBottom: hp(32)},
});
