import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import type {RootState} from '@/store/store';

import {createDataStep} from './dataStep';

export type Load = {status: 'loading' | 'ready' | 'failed'; failure?: string};

/** Who asks, and for which place: when it changes, all that home shows is out of date. */
function selectSubject({app, auth}: RootState) {
  const {latitude, longitude} = app.deliveryDetails ?? {};
  return [auth.isLogin && auth.userData.id, latitude, longitude, app.languageId].join();
}

const choicesOf = ({filter}: RootState) =>
  JSON.stringify([filter.selectedFilterIds, filter.selectedFilterBy, filter.selectedCuisines]);

/** Loads home when it is in front and out of date. A failure leaves what is there. */
export function useHomeData() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const subject = useAppSelector(selectSubject);
  const isMarked = useAppSelector(state => state.filter.homeIsLoading);
  const [getLandingDetails] = useState(() => dispatch(createDataStep()));
  const [landing, setLanding] = useState<Load>({status: 'loading'});
  const [listing, setListing] = useState<Load>({status: 'loading'});
  const latest = useRef<{subject: string; choices: string; isRunning: boolean}>(undefined);

  async function loadHome(force: boolean) {
    const own = {subject, choices: choicesOf(readState()), isRunning: true};
    latest.current = own;
    const follow = async (request: Promise<unknown>, tell: (outcome: Load) => void) => {
      tell({status: 'loading'});
      const end = await request.then<Load, Load>(
        () => ({status: 'ready'}),
        (error: unknown) =>
          isCancelled(error)
            ? {status: 'ready'}
            : {status: 'failed', failure: replyText(error, '')},
      );
      if (latest.current === own) {
        tell(end);
      }
    };
    const loads = getLandingDetails({force});
    await Promise.all([follow(loads.landing, setLanding), follow(loads.listing, setListing)]);
    own.isRunning = false;
  }

  const catchUp = useEffectEvent(() => {
    const last = latest.current;
    // A new address changes the subject and then sets the mark: that is one reason, not two.
    const isUnderWay = last?.isRunning && last.choices === choicesOf(readState());
    if (last?.subject !== subject || (isMarked && !isUnderWay)) {
      void loadHome(true);
    }
    if (isMarked) {
      dispatch(setHomeIsLoading(false));
    }
  });
  useEffect(() => {
    if (isFocused) {
      catchUp();
    }
  }, [isFocused, subject, isMarked]);

  return {landing, listing, refresh: () => loadHome(true), retry: () => void loadHome(false)};
}
