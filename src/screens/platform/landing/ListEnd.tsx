import {StyleSheet, View} from 'react-native';

import {LoadingMark} from '@/components/LoadingMark';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {PRIMARY} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

const CART_BUTTON = hp(84);

/** Below the last row: the sign of more to come, and room for what floats over the list. */
export function ListEnd({hasMore}: {hasMore: boolean}) {
  const paddingBottom = useTabBarSpace() + CART_BUTTON;
  return (
    <View style={[styles.end, {paddingBottom}]}>
      {hasMore && <LoadingMark size={wp(56)} color={PRIMARY} />}
    </View>
  );
}

const styles = StyleSheet.create({end: {alignItems: 'center'}});
