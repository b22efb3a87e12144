import {StyleSheet, View} from 'react-native';

import {LoadingMark} from '@/components/LoadingMark';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {PRIMARY} from '@/constants/palette';
import {hp, wp} from '@/utils/sizing';

const CART_BUTTON = hp(84);
const MARK = wp(56);

/** Below the last row: the sign of a page on its way, and room for what floats over the list. */
export function ListEnd({isPaging}: {isPaging: boolean}) {
  const height = MARK + CART_BUTTON + useTabBarSpace();
  return (
    <View style={[styles.end, {height}]}>
      {isPaging && <LoadingMark size={MARK} color={PRIMARY} />}
    </View>
  );
}

const styles = StyleSheet.create({end: {alignItems: 'center'}});
