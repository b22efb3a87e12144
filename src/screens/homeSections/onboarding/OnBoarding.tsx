import {useIsFocused} from '@react-navigation/native';
import {Suspense, useEffect, useEffectEvent, useState} from 'react';

import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {preloadPictures} from '@/components/Picture';
import {STORAGE_KEYS} from '@/constants/storageKeys';
import {storage} from '@/device/storage';
import {reportError} from '@/services/reportError';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {setWelcomeDue} from '@/store/modal/modalSlice';
import {setFavouriteList} from '@/store/splash/setFavouriteList';

const WelcomeScreen = lazyPage(() => import('./WelcomeScreen'));

/** A storage that cannot be read would bring the pages at every start. */
const isFirstTime = () =>
  storage.getItem(STORAGE_KEYS.welcomeShown).then(
    mark => mark === null,
    () => false,
  );

/** Shows the welcome pages once in the life of an installation, soon after the main tabs. */
export function OnBoarding() {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const readSettings = useEffectEvent(() => readState().splash.splashData.onBoarding);
  const [isWanted, setWanted] = useState(false);
  const isUpdateFirst = useAppSelector(state => state.modal.isUpdateSheetDue);
  // Until a tab is in front: a link may have opened a page, or the customer be signing in.
  const isVisible = useIsFocused() && isWanted && !isUpdateFirst;

  useEffect(() => {
    const settings = readSettings();
    if (!settings) {
      return undefined;
    }
    const {page1, page2, page3, page5} = settings.images ?? {};
    preloadPictures([page1, page2, page3, page5]);
    let isMounted = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    void isFirstTime().then(isDue => {
      if (isDue && isMounted) {
        dispatch(setWelcomeDue(true));
        timer = setTimeout(() => setWanted(true), (settings.delay ?? 0) * 1000);
      }
    });
    return () => {
      isMounted = false;
      clearTimeout(timer);
      dispatch(setWelcomeDue(false));
    };
  }, [dispatch]);

  useEffect(() => {
    if (isVisible) {
      storage
        .setItem(STORAGE_KEYS.welcomeShown, 'false')
        .catch((error: unknown) => reportError('Marking the welcome pages', error));
    }
  }, [isVisible]);

  function close() {
    setWanted(false);
    dispatch(setWelcomeDue(false));
    // Whoever signed in before the pages came has no other sign-in to send the choice.
    void dispatch(setFavouriteList());
  }

  return (
    isVisible && (
      <PageBoundary fallback={null}>
        <Suspense fallback={null}>
          <WelcomeScreen onClose={close} />
        </Suspense>
      </PageBoundary>
    )
  );
}
