import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Waiting} from '@/components/LoadStates';
import {useListingControls, useListingTarget} from '@/shop/listingTarget';
import {hp} from '@/utils/sizing';

import {RestaurantPlatformSkeleton} from './RestaurantPlatformSkeleton';

/** Stands in for the main list while a filter is applied to it. */
export function ReloadingVendors() {
  const {reload} = useListingControls(useListingTarget());
  const [attempt, setAttempt] = useState(1);

  function retry() {
    setAttempt(attempt + 1);
    reload({scrollsToHead: false});
  }

  return (
    <View style={styles.room}>
      <Waiting key={attempt} onRetry={retry}>
        <RestaurantPlatformSkeleton />
      </Waiting>
    </View>
  );
}

const styles = StyleSheet.create({room: {minHeight: hp(420)}});
