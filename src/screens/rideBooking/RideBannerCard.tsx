import {Pressable, StyleSheet} from 'react-native';

import {Picture} from '@/components/Picture';
import {useText} from '@/hooks/useText';
import type {RideBanner} from '@/records/ride';
import {normalize, wp} from '@/utils/sizing';

type Props = {banner: RideBanner; onPress: (banner: RideBanner) => void};

/** A banner of the rides, as wide as the cards of its page. */
export function RideBannerCard({banner, onPress}: Props) {
  const text = useText();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={text('ride_offer', 'Offer')}
      onPress={() => onPress(banner)}>
      <Picture source={banner.image} resizeMode="contain" style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // Drawn 720 by 372.
  picture: {width: wp(343), aspectRatio: 720 / 372, borderRadius: normalize(16)},
});
