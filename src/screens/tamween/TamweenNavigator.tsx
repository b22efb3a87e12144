import {type ComponentProps, useEffect} from 'react';

import {createScreenStack} from '@/components/screenStack';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updateNotificationFlow} from '@/store/services/servicesSlice';
import {selectTamweenUser} from '@/store/tamween/tamweenSlice';

import {cardScreens, signInScreens} from './tamweenScreens';

const SignInStack = createScreenStack(signInScreens);
const CardStack = createScreenStack(cardScreens);

/** The ration card's groceries: signing a card in or out changes the pages. */
export default function TamweenNavigator(props: ComponentProps<typeof CardStack>) {
  const dispatch = useAppDispatch();
  const hasCard = useAppSelector(state => Boolean(selectTamweenUser(state)?.token));
  useEffect(() => {
    dispatch(updateNotificationFlow(null));
  }, [dispatch]);
  const {route} = props;
  return hasCard ? <CardStack route={route} /> : <SignInStack />;
}
