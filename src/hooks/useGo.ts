import {CommonActions, type NavigationProp, useNavigation} from '@react-navigation/native';

import {IN_ASSISTANT} from '@/components/stackRules';
import type {StackLists} from '@/navigation/params';

type Given<Params> = undefined extends Params ? [params?: Params] : [params: Params];

/** What a screen got when it was opened from the chat; it hands it on. */
type FromAssistant = {isMovaroAI?: boolean; fromMovaroAI?: boolean};

export type Go = {
  <Root extends keyof StackLists, Screen extends keyof StackLists[Root] & string>(
    root: Root,
    screen: Screen,
    ...given: Given<StackLists[Root][Screen]>
  ): void;
};

/**
 * Opens a screen of another feature: `go('Common', 'VendorDetails', {vendor_id})`. What began in the
 * assistant's chat stays over it. Close an open sheet first, or it covers the new screen.
 */
export function useGo(
  navigation?: Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch'>,
): Go {
  const own = useNavigation();
  return (root, screen, ...[params]) => {
    const {isMovaroAI, fromMovaroAI}: FromAssistant = params ?? {};
    const action =
      (isMovaroAI || fromMovaroAI) && IN_ASSISTANT.includes(root)
        ? CommonActions.navigate('MovaroAIDynamicModal', {
            navigatorName: root,
            screenName: screen,
            params,
          })
        : CommonActions.navigate(root, {screen, params});
    (navigation ?? own).dispatch(action);
  };
}
