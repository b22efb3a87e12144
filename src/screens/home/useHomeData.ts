import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {LONG_WAIT_MS} from '@/hooks/useIsLate';
import {useLongAbsences} from '@/hooks/useLongAbsences';
import {useNetworkReturn} from '@/hooks/useNetworkReturn';
import {isCancelled, longWaitText, mayPass} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {GetReordersList} from '@/store/home/orderAgainRequests';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setHomeIsLoading} from '@/store/listing/filterSlice';
import type {RootState} from '@/store/store';

import {createDataStep} from './dataStep';

export type Load = {status: 'loading' | 'ready' | 'failed'; failure?: string};

type Loading = {
  subject: string;
  absences: number;
  choices: string;
  /** What it asks for was there already, of the same customer and place. */
  renews: boolean;
  /** Until both have ended, or one takes long. */
  isRunning: boolean;
  /** Of landing and listing, how many have not come. */
  missing: number;
};

/** Who asks, and for which place: when it changes, all that home shows is out of date. */
function selectSubject({app, auth}: RootState) {
  const {latitude, longitude} = app.deliveryDetails ?? {};
  return [auth.isLogin && auth.userData.id, latitude, longitude, app.languageId].join();
}

const choicesOf = ({filter}: RootState) =>
  JSON.stringify([filter.selectedFilterIds, filter.selectedFilterBy, filter.selectedCuisines]);

/**
 * Loads home when it is in front and out of date. A failure leaves what is there; an answer that takes long
 * counts as one until it comes.
 */
export function useHomeData() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const subject = useAppSelector(selectSubject);
  const isMarked = useAppSelector(state => state.filter.homeIsLoading);
  const absences = useLongAbsences();
  const [getLandingDetails] = useState(() => dispatch(createDataStep()));
  const [landing, setLanding] = useState<Load>({status: 'loading'});
  const [listing, setListing] = useState<Load>({status: 'loading'});
  const latest = useRef<Loading>(undefined);

  async function loadHome(force: boolean, renews = false) {
    const choices = choicesOf(readState());
    const own: Loading = {subject, absences, choices, renews, isRunning: true, missing: 2};
    latest.current = own;
    const follow = (request: Promise<unknown>, tell: (outcome: Load) => void) =>
      new Promise<void>(resolve => {
        const end = (outcome: Load) => {
          if (latest.current === own) {
            tell(outcome);
          }
          resolve();
        };
        const arrive = () => {
          own.missing--;
          end({status: 'ready'});
        };
        const fail = (failure: string) => end({status: 'failed', failure});
        tell({status: 'loading'});
        const giveUp = () => {
          own.isRunning = false;
          fail(longWaitText());
        };
        const patience = setTimeout(giveUp, LONG_WAIT_MS);
        void request
          .then(arrive, (error: unknown) =>
            isCancelled(error) ? arrive() : fail(replyText(error, '')),
          )
          .finally(() => clearTimeout(patience));
      });
    const loads = getLandingDetails({force, renews});
    await Promise.all([follow(loads.landing, setLanding), follow(loads.listing, setListing)]);
    own.isRunning = false;
  }

  const catchUp = useEffectEvent(() => {
    const last = latest.current;
    // A new address changes the subject and then sets the mark: that is one reason, not two.
    const isUnderWay = last?.isRunning && last.choices === choicesOf(readState());
    // What did not come may stand over the rows of another place, so a return asks again.
    const isIncomplete = last && !last.isRunning && last.missing > 0;
    const isOld = last !== undefined && last.absences !== absences;
    if (last?.subject !== subject || isOld || isIncomplete || (isMarked && !isUnderWay)) {
      const isThere = last?.subject === subject && (last.missing === 0 || last.renews);
      void loadHome(true, isThere && !isMarked);
    }
    if ((isOld || isIncomplete) && readState().home.isOrAgainListCalled) {
      // Only who is open offers the same order again.
      void dispatch(GetReordersList({useOld: false}));
    }
    if (isMarked) {
      dispatch(setHomeIsLoading(false));
    }
  });
  // Old rows have no button for another try.
  const isWaiting = [landing, listing].some(
    ({failure}) => failure !== undefined && mayPass(failure),
  );
  const [returns, setReturns] = useState(0);
  if (returns > 0 && landing.status === 'ready' && listing.status === 'ready') {
    setReturns(0);
  }
  useNetworkReturn(isWaiting, () => setReturns(returns + 1), absences > 0 ? returns : undefined);
  useEffect(() => {
    if (isFocused) {
      catchUp();
    }
  }, [isFocused, subject, isMarked, absences, returns]);

  return {
    landing,
    listing,
    refresh: () => loadHome(true),
    retry: () => void loadHome(landing.status === 'failed'),
  };
}
