import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import type {Load} from '@/screens/home/useHomeData';
import {type NextPage, NextPageMark} from '@/screens/platform/shared/vendorList/nextPage';
import {useCartBadge} from '@/shop/cart/useCartBadge';
import {hp} from '@/utils/sizing';

type Props = Load & {hasMore: boolean; nextPage: NextPage; onRetry: () => void};

/** Below the last cell: the vendors that are on their way or did not come, and room for what floats. */
export function ListEnd({status, failure = '', hasMore, nextPage, onRetry}: Props) {
  const cartButton = useCartBadge() > 0 ? hp(64) : 0;
  const paddingBottom = useTabBarSpace() + cartButton + hp(16);
  return (
    <View style={[styles.end, {paddingBottom}]}>
      {(hasMore || status === 'loading') && (
        <NextPageMark {...nextPage} isPaging={nextPage.isPaging || status === 'loading'} />
      )}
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
