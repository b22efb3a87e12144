import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';
import type {ReactNode} from 'react';

import {useText} from '@/hooks/useText';
import {useCartBadge} from '@/shop/cart/useCartBadge';
import {useAppSelector} from '@/store/hooks';

import BottomTabButton, {type TabIcon} from './BottomTabButton';
import {FloatingTabBar} from './FloatingTabBar';
import {TabGlyph, type TabGlyphName} from './TabGlyph';
import {useTabPress} from './useTabPress';

type Props = BottomTabBarProps & {
  /** One item for each tab of the navigator, instead of the four classic ones. */
  usePlatformTabs?: boolean;
  /** The tab that a second tap and "go home" mean. */
  primaryBrowseRouteName?: string;
  /** "food" shows the home tab as the vertical of restaurants. */
  homeTabVisual?: 'default' | 'food';
  /** Its button, beside the tabs. */
  assistant?: ReactNode;
};

const drawing =
  (name: TabGlyphName): TabIcon =>
  props => <TabGlyph name={name} {...props} />;

const FoodIcon = drawing('food');
const ICONS: Partial<Record<string, TabIcon>> = {
  Grocery: drawing('grocery'),
  Market: drawing('market'),
  MyOrders: drawing('orders'),
  Basket: drawing('basket'),
  Account: drawing('account'),
};
/** Text key and English text. */
const LABELS: Partial<Record<string, [string, string]>> = {
  Home: ['Home_for_menu', 'Home'],
  Grocery: ['grocery_for_menu', 'Grocery'],
  Market: ['market_for_menu', 'Market'],
  MyOrders: ['my_orders_for_menu', 'My orders'],
  Basket: ['Basket_cart_title', 'Basket'],
  Account: ['account_label_in_settings', 'Account'],
};
const CLASSIC_TABS = ['Home', 'MyOrders', 'Basket', 'Account'];

/** The bar of the home tabs. */
export default function CustomBottomNavbar({
  usePlatformTabs = false,
  primaryBrowseRouteName = 'Home',
  homeTabVisual = 'default',
  assistant,
  ...bar
}: Props) {
  const text = useText();
  const press = useTabPress(bar, primaryBrowseRouteName);
  const orders = useAppSelector(state => state.orders.ordeListHome.length);
  const items = useCartBadge();
  const isMember = useAppSelector(state => Boolean(state.auth.userData.pro_data?.pro_type));

  const {routes, index} = bar.state;
  const focused = routes[index];
  const options: object = (focused && bar.descriptors[focused.key]?.options) ?? {};
  if ('tabBarVisible' in options && options.tabBarVisible === false) {
    return null;
  }
  const isFood = homeTabVisual === 'food';
  const tabs = usePlatformTabs
    ? routes.map(({name}) => name).filter(name => name in LABELS)
    : CLASSIC_TABS;
  const badges: Partial<Record<string, number>> = usePlatformTabs
    ? {}
    : {MyOrders: orders, Basket: items};

  return (
    <FloatingTabBar
      count={tabs.length}
      focusedIndex={index}
      hasShadow={focused?.name !== 'Basket'}
      assistant={assistant}>
      {compact =>
        tabs.map((name, position) => {
          const [key, english] =
            name === 'Home' && isFood ? ['food_for_menu', 'Food'] : (LABELS[name] ?? [name, name]);
          return (
            <BottomTabButton
              key={name}
              routeName={name}
              displayName={text(key, english)}
              IconComponent={name === 'Home' && isFood ? FoodIcon : ICONS[name]}
              isFocused={position === index}
              basketCount={badges[name]}
              showProTag={name === 'Account' && isMember}
              compact={compact}
              onPress={press}
            />
          );
        })
      }
    </FloatingTabBar>
  );
}
