import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {List} from '@/components/List';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {useOpenPrimeVendor} from '@/screens/prime/useOpenPrimeVendor';
import {useAppSelector} from '@/store/hooks';
import {selectPrimeVendors} from '@/store/prime/primeSelectors';
import {wp} from '@/utils/sizing';

import {CHEF_CARD, mapVendorToRestaurantItem, PrimeVendorCard} from './PrimeVendorCard';

/** Where the chef cooks: cards for several restaurants, a button for the only one. */
export function ChefRestaurants() {
  const text = useText();
  const {isPrime} = useVerticalTheme(undefined, false);
  const vendors = useAppSelector(selectPrimeVendors);
  const openVendor = useOpenPrimeVendor('view_prime_vendor', 'PRIME_CHEF_DETAILS');
  const open = (entry: Vendor) => openVendor(mapVendorToRestaurantItem(entry));

  const [first] = vendors;
  if (!first) {
    return null;
  }
  return vendors.length === 1 ? (
    <ButtonV2
      variant={isPrime ? 'prime' : 'primary'}
      onPress={() => open(first)}
      style={styles.only}>
      {text('goToRestaurant', 'Go to restaurant')}
    </ButtonV2>
  ) : (
    <List
      horizontal
      data={vendors}
      keyExtractor={({vendor_id}, index) => `${vendor_id}-${index}`}
      renderItem={({item}) => <PrimeVendorCard item={item} onPress={open} />}
      estimatedItemSize={CHEF_CARD.width}
      gap={CHEF_CARD.gap}
      contentContainerStyle={styles.strip}
    />
  );
}

const styles = StyleSheet.create({
  only: {marginHorizontal: wp(16)},
  strip: {paddingHorizontal: wp(16)},
});
