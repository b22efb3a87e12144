import {reportCustomer} from '@/screens/startup/customerProfile';
import type {StartPosition} from '@/screens/startup/findPosition';
import {isCertainRefusal, isUnauthorised} from '@/services/api/errors';
import {readInitialInfo} from '@/services/api/initialInfo';
import {replyText} from '@/services/api/replyText';
import {updateUserData} from '@/store/auth/authSlice';
import {signOut} from '@/store/auth/signOut';
import {launchMark} from '@/store/splash/launchMark';
import {phoneOf} from '@/store/splash/phoneOwner';
import {type SplashData, splashScreenAction} from '@/store/splash/splashRequests';
import {setWbUrl} from '@/store/splash/splashSlice';
import type {AppThunk} from '@/store/store';

const askForStartUp =
  (position: StartPosition): AppThunk<Promise<SplashData>> =>
  async (dispatch, getState) => {
    const request = {
      ...(await readInitialInfo()),
      ...position,
      ...(await phoneOf(getState())),
      utmParams: getState().services.utmParams,
    };
    try {
      return await dispatch(splashScreenAction(request)).unwrap();
    } catch (error) {
      if (!isUnauthorised(error) || !getState().auth.token) {
        throw error;
      }
      // With a revoked token no start would ever succeed again.
      await signOut();
      return dispatch(askForStartUp(position));
    }
  };

/** Starts loading the picture that the start-up data name for later screens. */
const setSplashFlow = ({wbUrl}: SplashData) => setWbUrl(wbUrl ?? null);

/**
 * Asks for the start-up data of a place, and hands the customer's record to the store and to
 * analytics. Rejects when the back end refuses or stays silent.
 */
export const getLoadingDetailsAfterGettingTheLocation =
  (position: StartPosition): AppThunk<Promise<SplashData>> =>
  async (dispatch, getState) => {
    launchMark('dispatch splashScreenAction');
    const startUp = await dispatch(askForStartUp(position)).catch((error: unknown) => {
      launchMark('splashScreenAction rejected - holding on splash for retry');
      throw error;
    });
    launchMark('splashScreenAction resolved (4 APIs done)');

    if (startUp.userData) {
      dispatch(updateUserData(startUp.userData));
    }
    dispatch(setSplashFlow(startUp));
    // A phone whose storage is full starts all the same.
    await reportCustomer(getState(), position).catch(() => {});
    return startUp;
  };

/** What the back end says to those whom it refuses a start, such as a blocked customer; a fault's words are not for them. */
export const refusalWords = (error: unknown) =>
  isCertainRefusal(error) && !isUnauthorised(error) ? replyText(error, '') : '';
