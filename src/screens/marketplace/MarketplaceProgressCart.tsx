import {BottomTabBarHeightContext} from '@react-navigation/bottom-tabs';
import {useContext} from 'react';

import {PlatformType} from '@/constants/enumerations';
import {ProgressCart} from '@/shop/cart/ProgressCart';

/** The cart button, which draws nothing while the carts are empty. */
export function MarketplaceProgressCart() {
  const isAboveTabs = useContext(BottomTabBarHeightContext) !== undefined;
  return (
    <ProgressCart
      viewCartScreenName="Marketplace"
      platformScopeId={PlatformType.MARKET}
      fromPlatform={!isAboveTabs}
      overlay={!isAboveTabs}
    />
  );
}
