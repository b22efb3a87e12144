import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {pearlsTheme} from './pearlsTheme';

/** Stands in for the body of a page, and leaves its bar usable. */
export const CentredSpinner = ({color = pearlsTheme.text}: {color?: string}) => (
  <View aria-busy style={styles.body}>
    <Spinner size={24} color={color} />
  </View>
);

const styles = StyleSheet.create({body: {flex: 1, alignItems: 'center', justifyContent: 'center'}});
