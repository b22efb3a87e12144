import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import type {AssistantCuisine} from '@/records/assistantShop';
import type {Vendor} from '@/records/vendor';
import type {CardProps} from '@/screens/assistant/cards/ResultCards';
import {hp} from '@/utils/sizing';

import {CuisineCards} from './CuisineCards';
import {RestaurantsCards} from './RestaurantsCards';

type Choice = {cuisine: AssistantCuisine; taps: number; restaurants?: Vendor[]};

/** By an answer's cuisines. Its row leaves the list when it is out of sight, and what was chosen stays. */
const choices = new WeakMap<object, Choice>();

/** The cuisines of an answer, and below them the restaurants of the chosen one. */
export function CuisineResults({row, ...how}: CardProps) {
  const cuisines = row.cuisines as object;
  const [chosen, setChosen] = useState(choices.get(cuisines));
  const choose = (cuisine: AssistantCuisine) => {
    const choice = {cuisine, taps: (chosen?.taps ?? 0) + 1};
    choices.set(cuisines, choice);
    setChosen(choice);
  };
  return (
    <View style={styles.results}>
      <CuisineCards
        cuisines={cuisines}
        chosenId={chosen?.cuisine.id}
        search_params={row.search_params}
        onCuisinePress={choose}
        {...how}
      />
      {chosen?.cuisine.id !== undefined && (
        <RestaurantsCards
          // A list that did not come shows nothing: another tap on its cuisine asks again.
          key={chosen.taps}
          cuisineId={chosen.cuisine.id}
          cuisineName={chosen.cuisine.name_english || chosen.cuisine.name}
          known={chosen.restaurants}
          onFound={restaurants => choices.set(cuisines, {...chosen, restaurants})}
          {...how}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({results: {gap: hp(12)}});
