import {type ComponentProps, useEffect, useEffectEvent} from 'react';

import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {createScreenStack} from '@/components/screenStack';
import {useSignInGate} from '@/hooks/useSignInGate';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updateNotificationFlow} from '@/store/services/servicesSlice';

import {pearlsScreens} from './pearlsScreens';
import {selectIsPearlMember} from './shared/membership';

const Stack = createScreenStack(pearlsScreens, {passesParams: true});

/** Unless a screen is named, a member starts on the hub and anybody else on the invitation to join. */
export default function PearlNavigator({route}: Pick<ComponentProps<typeof Stack>, 'route'>) {
  const dispatch = useAppDispatch();
  const gate = useSignInGate();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const isMember = useAppSelector(selectIsPearlMember);

  const enter = useEffectEvent(() => {
    // A notice that still waits must not open its page over the club.
    dispatch(updateNotificationFlow(null));
    gate({replace: true});
  });
  useEffect(() => enter(), [isLogin]);

  return (
    isLogin && (
      <>
        <FocusedStatusBar barStyle="dark-content" backgroundColor="transparent" />
        <Stack route={route} initialRouteName={isMember ? 'PEARL_GAME_HUB' : 'PEARL_onboarding'} />
      </>
    )
  );
}
