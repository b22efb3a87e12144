import {StyleSheet} from 'react-native';

import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

import {HorizontalProductsList} from './HorizontalProductsList';
import {useSectionProductActions} from './productActions';

/** The rail below a card of a vendor list. */
export function ListedVendorProducts({vendor}: {vendor: Vendor}) {
  const {callDetails} = useSectionProductActions('Product List', ['imageBig']);
  return (
    <HorizontalProductsList
      item={vendor}
      callDetails={callDetails}
      contentContainerStyle={styles.rail}
    />
  );
}

const styles = StyleSheet.create({rail: {paddingBottom: wp(10)}});
