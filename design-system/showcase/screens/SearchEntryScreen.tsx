/*
 * Places a SearchEntry on a sunken backdrop inside a Playground. It has no controls and keeps no
 * state; the language comes in through `arabic`.
 */
import {StyleSheet, View} from 'react-native';

import {SearchEntry} from '../../components/input/SearchEntry';
import {semanticSpacing} from '../../tokens/spacing';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

export function SearchEntryScreen({c, arabic}: ScreenProps) {
  return (
    <Playground
      c={c}
      stageStyle={styles.stage}
      stage={
        <View style={[styles.backdrop, {backgroundColor: c['surface/sunken']}]}>
          <SearchEntry arabic={arabic} />
        </View>
      }
    />
  );
}
SearchEntryScreen.title = 'SearchEntry';

/**
 * The stage gives up its padding and the backdrop carries it instead, so the sunken colour also
 * fills the strip around the entry.
 */
const styles = StyleSheet.create({
  stage: {paddingVertical: 0, paddingHorizontal: 0},
  backdrop: {
    flex: 1,
    paddingTop: semanticSpacing.layout.l,
    paddingHorizontal: semanticSpacing.layout.s,
  },
});
