import {Pressable, StyleSheet} from 'react-native';

import {Gradient} from '@/components/Gradient';

import {PRODUCT_DETAILS_CONSTANTS} from './constants';

/** How far the content lies over the banner. */
const SHEET_OVERLAP = 30;
const HEIGHT = PRODUCT_DETAILS_CONSTANTS.BANNER_HEIGHT - SHEET_OVERLAP;
const SHADE = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.15)', 'rgba(0,0,0,0.3)'] as const;

/** The list lies over the banner, so it is the list that takes the banner's taps. */
export function BannerTapArea({label, onPress}: {label: string; onPress: () => void}) {
  return (
    <Pressable accessibilityRole="button" aria-label={label} onPress={onPress} style={styles.area}>
      <Gradient colors={SHADE} style={styles.shade} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  area: {height: HEIGHT},
  // It goes on behind the rounded corners of the content.
  shade: {
    position: 'absolute',
    start: 0,
    end: 0,
    bottom: -SHEET_OVERLAP,
    height: HEIGHT / 4 + SHEET_OVERLAP,
    pointerEvents: 'none',
  },
});
