import {Spinner} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {PRIMARY} from '@/constants/palette';

export const UNAVAILABLE = 'Support chat is unavailable right now, please try again later';

export const ChatLoading = () => (
  <View aria-busy style={styles.middle}>
    <Spinner size={32} color={PRIMARY} />
  </View>
);

const styles = StyleSheet.create({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
});
