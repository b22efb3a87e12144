import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {hp, wp} from '@/utils/sizing';

import {Placeholder} from './cards/Placeholder';
import {MAP_HEIGHT} from './map/RideTracking';

/** Where the map and the cards of a trip will stand. */
export const PlaceholderLayout = () => (
  <View style={styles.page}>
    <Bone width="100%" height={MAP_HEIGHT} radius={0} />
    <View style={styles.cards}>
      <Placeholder.RideInfo />
      <Placeholder.RideFlow />
      <Placeholder.PaymentInfo />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, gap: hp(12), overflow: 'hidden'},
  cards: {gap: hp(12), paddingHorizontal: wp(16)},
});
