import {Sideways} from '@brevant/design-system';
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';

import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import type {Id} from '@/records/shape';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

import {Chef, ChefSkeleton} from './Chef';

type ChefEntry = {id: Id; name: string; image?: string};
type Props = {chefs?: readonly ChefEntry[]; isSmall?: boolean};

const facesOf = ({chefs = [], isSmall}: Props) =>
  JSON.stringify([isSmall, chefs.map(({id, name, image}) => [id, name, image])]);

/** Who cooks for a prime vendor. Several can be scrolled, over their container's side margins. */
export const ChefList = memo(
  function ChefList({chefs = [], isSmall}: Props) {
    const go = useGo();

    function openChef({id, name}: ChefEntry) {
      haptic('impactLight');
      go('Common', 'PRIME_CHEF_DETAILS', {chef_id: id});
      AnalyticService.recordEvent('View Chef', null, {
        'Chef name': name,
        'Screen Name': 'PRIME_VERTICAL',
        'Chef ID': id,
      });
    }

    const cards = chefs.map(chef => (
      <Chef
        key={chef.id}
        name={chef.name}
        image={chef.image}
        isSmall={isSmall}
        onPress={() => openChef(chef)}
      />
    ));
    // Not a `Sideways` without `scrollEnabled`: in a browser, the page would not scroll from there either.
    return chefs.length > 1 ? (
      <Sideways style={styles.bleed} contentContainerStyle={[styles.row, styles.inset]}>
        {cards}
      </Sideways>
    ) : (
      <View style={styles.row}>{cards}</View>
    );
  },
  (before, after) => facesOf(before) === facesOf(after),
);

export const ChefListSkeleton = () => (
  <View style={styles.row}>
    <ChefSkeleton />
    <ChefSkeleton />
  </View>
);

const styles = StyleSheet.create({
  bleed: {flexGrow: 0, marginHorizontal: -wp(16)},
  row: {flexDirection: 'row', gap: wp(4)},
  inset: {paddingHorizontal: wp(16)},
});
