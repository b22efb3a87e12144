import {View} from 'react-native';

import {useTabBarSpace} from '@/components/tabBar/useTabBarSpace';
import {type NextPage, NextPageMark} from '@/screens/platform/shared/vendorList/nextPage';
import {hp} from '@/utils/sizing';

const CART_BUTTON = hp(84);

/** Below the last row: how the next page stands, and room for what floats over the list. */
export function ListEnd({nextPage}: {nextPage: NextPage}) {
  const paddingBottom = CART_BUTTON + useTabBarSpace();
  return (
    <View style={{paddingBottom}}>
      <NextPageMark {...nextPage} />
    </View>
  );
}
