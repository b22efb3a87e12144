/*
 * Draws the small "Similar" pill that stands beside an unavailable product and calls `onPress`.
 */
import {StyleSheet} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {wp} from '@/utils/sizing';

/** Leads to the products that could stand in for the one of this name. */
export function SimilarButton({name, onPress}: {name: string; onPress: () => void}) {
  const similar = useText()('similar', 'Similar');
  // The arrow is picked by hand to point onward in either reading direction. The spoken label adds
  // the name, as the visible text is the same on each row.
  return (
    <ButtonV2
      variant="secondary"
      size="xs"
      icon={isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'}
      iconPosition="end"
      accessibilityLabel={`${similar}: ${name}`}
      onPress={onPress}
      style={styles.pill}>
      {similar}
    </ButtonV2>
  );
}

const styles = StyleSheet.create({pill: {gap: wp(2)}});
