import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

/** Where the cards of hotels will stand. */
export function HotelBones() {
  const text = useText();
  return (
    <View accessible accessibilityLabel={text('loading', 'Loading')} style={styles.cards}>
      {[1, 2, 3].map(card => (
        <View key={card} style={styles.card}>
          <Bone width="100%" height={hp(150)} radius={0} />
          <View style={styles.facts}>
            <Bone width="30%" height={hp(12)} />
            <Bone width="70%" height={hp(16)} />
            <Bone width="50%" height={hp(12)} />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: {gap: hp(12), paddingVertical: hp(12), paddingHorizontal: wp(16)},
  card: {borderRadius: normalize(24), backgroundColor: colors.white, overflow: 'hidden'},
  facts: {gap: hp(10), padding: 16},
});
