import type {BottomTabBarProps} from '@react-navigation/bottom-tabs';

import BottomTabButton from '@/components/tabBar/BottomTabButton';
import {FloatingTabBar} from '@/components/tabBar/FloatingTabBar';
import {haptic} from '@/device/haptics';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useText} from '@/hooks/useText';
import {FloatingAIButton} from '@/screens/assistant/shared/FloatingAIButton';

type Tab = {key: string; english: string; icon: string; signIn?: true};

const TABS: Partial<Record<string, Tab>> = {
  EventExplore: {key: 'navbar_event_explore', english: 'Explore', icon: 'compass-line'},
  EventTickets: {
    key: 'navbar_event_tickets',
    english: 'Tickets',
    icon: 'ticket-line',
    signIn: true,
  },
  EventFavourites: {
    key: 'navbar_event_favourites',
    english: 'Favourites',
    icon: 'heart-line',
    signIn: true,
  },
  Account: {key: 'account_label_in_settings', english: 'Account', icon: 'user-line'},
};

/** The bar of the events' tabs. Tickets and favourites are a customer's own. */
export function CustomBottomEventNav({state, navigation, descriptors}: BottomTabBarProps) {
  const text = useText();
  const gate = useSignInGate();
  const focused = state.routes[state.index];
  const options: object = (focused && descriptors[focused.key]?.options) ?? {};
  if ('tabBarVisible' in options && options.tabBarVisible === false) {
    return null;
  }
  function open(name: string) {
    if (TABS[name]?.signIn && !gate()) {
      return;
    }
    haptic('impactMedium');
    if (name !== focused?.name) {
      navigation.navigate(name);
    }
  }
  return (
    <FloatingTabBar
      count={state.routes.length}
      focusedIndex={state.index}
      assistant={<FloatingAIButton transparent />}>
      {compact =>
        state.routes.map(({name}, index) => {
          const {key, english, icon} = TABS[name] ?? {key: name, english: name, icon: ''};
          return (
            <BottomTabButton
              key={name}
              routeName={name}
              displayName={text(key, english)}
              iconName={icon}
              isFocused={index === state.index}
              compact={compact}
              onPress={open}
            />
          );
        })
      }
    </FloatingTabBar>
  );
}
