import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {PrimeBadgeArt} from './PrimeBadgeArt';
import {PrimeCompactBadgeArt} from './PrimeCompactBadgeArt';

type BadgePrimeProps = {size?: 'default' | 'small'; style?: StyleProp<ViewStyle>};

/** The mark of the premium tier. */
export function BadgePrime({size = 'default', style}: BadgePrimeProps) {
  return (
    <View style={[styles.mark, style]}>
      {size === 'small' ? (
        <PrimeCompactBadgeArt width={44.127} height={30} />
      ) : (
        <PrimeBadgeArt width={122.5} height={28} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({mark: {alignSelf: 'flex-start', pointerEvents: 'none'}});
