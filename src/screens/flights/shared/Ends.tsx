import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {isRTL} from '@/device/direction';
import {wp} from '@/utils/sizing';

/** A journey reads from the left in both languages, as on a ticket. */
const LEFT_TO_RIGHT = {dir: 'ltr', style: {direction: 'ltr', flexGrow: 1, flexShrink: 1}} as const;

/** Where the texts of the two ends align. */
export const [LEFT, RIGHT] = isRTL() ? (['right', 'left'] as const) : (['left', 'right'] as const);

type Props = {first: ReactNode; last: ReactNode; children?: ReactNode};

/** What belongs to a flight's departure and to its arrival, with anything between them. */
export const Ends = ({first, last, children}: Props) => (
  <View {...LEFT_TO_RIGHT}>
    <View style={styles.ends}>
      {first}
      {children}
      {last}
    </View>
  </View>
);

const styles = StyleSheet.create({
  ends: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: wp(8)},
});
