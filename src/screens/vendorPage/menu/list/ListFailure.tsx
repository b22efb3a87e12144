import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {colors} from '@/constants/palette';
import {SECTION_SIZES} from '@/screens/vendorPage/menu/model/constants';
import {hp} from '@/utils/sizing';

/** Stands where products did not come. */
export const ListFailure = (props: {message: string; onRetry: () => void}) => (
  <View style={styles.card}>
    <LoadFailure {...props} />
  </View>
);

const styles = StyleSheet.create({
  card: {minHeight: hp(320), borderRadius: SECTION_SIZES.RADIOS, backgroundColor: colors.white},
});
