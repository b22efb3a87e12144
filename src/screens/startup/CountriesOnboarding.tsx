import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {normalize, wp} from '@/utils/sizing';

import {useFloat} from './useFloat';

/** The same greeting in both languages of the app. */
export function CountriesOnboarding() {
  const first = useFloat(8);
  const second = useFloat(10, 700);
  return (
    <View accessible={false} aria-hidden style={styles.scene}>
      <View style={styles.halo} />
      <Animated.View style={[styles.bubble, styles.arabic, first]}>
        <CustomText
          fontSize={normalize(44)}
          lineHeight={normalize(62)}
          color={colors.white}
          type="H1">
          أهلًا
        </CustomText>
      </Animated.View>
      <Animated.View style={[styles.bubble, styles.english, second]}>
        <CustomText
          fontSize={normalize(44)}
          lineHeight={normalize(56)}
          color={colors.primary}
          type="H1">
          Hello
        </CustomText>
      </Animated.View>
    </View>
  );
}

const HALO = wp(260);

const styles = StyleSheet.create({
  scene: {width: wp(300), height: wp(260), justifyContent: 'center'},
  halo: {
    position: 'absolute',
    alignSelf: 'center',
    width: HALO,
    height: HALO,
    borderRadius: HALO / 2,
    backgroundColor: '#FFFFFF1F',
  },
  bubble: {
    paddingVertical: wp(14),
    paddingHorizontal: wp(28),
    borderRadius: 32,
    boxShadow: '0 16px 40px rgba(42, 0, 105, 0.25)',
  },
  arabic: {alignSelf: 'flex-end', backgroundColor: colors.primary, borderBottomEndRadius: 8},
  english: {
    alignSelf: 'flex-start',
    marginTop: -wp(10),
    backgroundColor: colors.white,
    borderBottomStartRadius: 8,
  },
});
