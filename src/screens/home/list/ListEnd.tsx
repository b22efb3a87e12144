import {StyleSheet, View} from 'react-native';

import {LoadingMark} from '@/components/LoadingMark';
import {LoadFailure} from '@/components/LoadStates';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {PRIMARY} from '@/constants/palette';
import {useCartBadge} from '@/screens/cart/shared/useCartBadge';
import type {Load} from '@/screens/home/useHomeData';
import {hp, wp} from '@/utils/sizing';

/** Below the last cell: the vendors that are on their way or did not come, and room for what floats. */
export function ListEnd({status, failure = '', onRetry}: Load & {onRetry: () => void}) {
  const cartButton = useCartBadge() > 0 ? hp(64) : 0;
  const paddingBottom = useTabBarSpace() + cartButton + hp(16);
  return (
    <View style={[styles.end, {paddingBottom}]}>
      {status === 'loading' && <LoadingMark size={wp(56)} color={PRIMARY} />}
      {status === 'failed' && (
        <View style={styles.failure}>
          <LoadFailure message={failure} onRetry={onRetry} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  end: {alignItems: 'center'},
  failure: {alignSelf: 'stretch', minHeight: hp(300)},
});
