import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AssistantCuisine} from '@/records/assistantShop';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {hp} from '@/utils/sizing';

import {CuisineCards} from './CuisineCards';
import {RestaurantsCards} from './RestaurantsCards';

/** The cuisines of an answer, and below them the restaurants of the chosen one. */
export function CuisineResults({row, ...how}: CardProps) {
  const [chosen, setChosen] = useState<AssistantCuisine>();
  const [taps, setTaps] = useState(0);
  return (
    <View style={styles.results}>
      <CuisineCards
        cuisines={row.cuisines}
        search_params={row.search_params}
        onCuisinePress={cuisine => {
          setChosen(cuisine);
          setTaps(count => count + 1);
        }}
        {...how}
      />
      {chosen?.id !== undefined && (
        <RestaurantsCards
          // A list that did not come shows nothing: another tap on its cuisine asks again.
          key={taps}
          cuisineId={chosen.id}
          cuisineName={chosen.name_english || chosen.name}
          {...how}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({results: {gap: hp(12)}});
