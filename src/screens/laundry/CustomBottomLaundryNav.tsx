import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';

import BottomTabButton from '@/components/tabBar/BottomTabButton';
import {FloatingTabBar} from '@/components/tabBar/FloatingTabBar';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {RootParams} from '@/navigation/params';
import {FloatingAIButton} from '@/screens/assistant/shared/FloatingAIButton';

type Props = BottomTabBarProps & {
  /** Of the tabs' own route: the address and the customer that they were opened with. */
  params: RootParams['BottomLaundry'];
};

export function CustomBottomLaundryNav({state, descriptors, navigation, params}: Props) {
  const text = useText();
  const focused = state.routes[state.index];
  const options: object = (focused && descriptors[focused.key]?.options) ?? {};
  if ('tabBarVisible' in options && options.tabBarVisible === false) {
    return null;
  }
  const tabs = [
    {name: 'HomeLaundry', icon: 'home-line', label: text('Home_for_menu', 'Home')},
    {
      name: 'BookingsLaundry',
      icon: 'ri-shopping-bag-line',
      label: text('navbar_hotel_booking', 'Bookings'),
    },
  ];

  function press(name: string) {
    haptic('impactMedium');
    if (name !== focused?.name) {
      const {userData, address} = params?.params ?? {};
      navigation.navigate(name, userData || address ? {userData, address} : undefined);
    }
  }

  return (
    <FloatingTabBar
      count={tabs.length}
      focusedIndex={state.index}
      assistant={<FloatingAIButton transparent />}>
      {compact =>
        tabs.map(({name, icon, label}) => (
          <BottomTabButton
            key={name}
            routeName={name}
            displayName={label}
            iconName={icon}
            isFocused={name === focused?.name}
            compact={compact}
            onPress={press}
          />
        ))
      }
    </FloatingTabBar>
  );
}
