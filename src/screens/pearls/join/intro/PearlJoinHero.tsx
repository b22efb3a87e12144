import {StyleSheet, View} from 'react-native';

import {Picture} from '@/components/Picture';
import {PearlsIcons} from '@/screens/pearls/look/PearlsIcons';
import {wp} from '@/utils/sizing';

import {PearlGlints} from './PearlGlints';

const PEARL_JOIN_HERO_SIZE = wp(188);
/** How far the pearl rises above the sheet's edge. */
const PEARL_JOIN_HERO_LIFT = wp(108);
export const PEARL_JOIN_HERO_SLOT_HEIGHT = PEARL_JOIN_HERO_SIZE - PEARL_JOIN_HERO_LIFT;

type Props = {imageUri?: string};

export const PearlJoinHero = ({imageUri}: Props) => (
  <View style={styles.hero}>
    <PearlGlints />
    <Picture
      source={imageUri?.trim() || PearlsIcons.PearlBgIcon}
      resizeMode="contain"
      style={StyleSheet.absoluteFill}
    />
  </View>
);

/** A sheet's header that takes no room: the pearl floats over the edge. */
export const PearlJoinOnboardingHeroHeader = ({imageUri}: Props) => (
  <View aria-hidden pointerEvents="none" style={styles.slot}>
    <PearlJoinHero imageUri={imageUri} />
  </View>
);

const styles = StyleSheet.create({
  slot: {alignItems: 'center', height: 0},
  hero: {
    position: 'absolute',
    top: 15 - PEARL_JOIN_HERO_LIFT,
    width: PEARL_JOIN_HERO_SIZE,
    height: PEARL_JOIN_HERO_SIZE,
  },
});
