import {orderAgainList} from '@/records/routes/home';
import {createRouteAction} from '@/store/createRequestAction';
import type {AppThunk} from '@/store/store';

/** Fills the "Order again" rows, and says whether the last order waits for its rating. */
export const getOrderAgainAction = createRouteAction('home/getReorderAction', orderAgainList);

/** The same orders anew, without asking for the last one's rating. */
export const GetReordersList = createRouteAction('home/reorderList', orderAgainList);

/** Asks for the rows' first orders, and anew when the customer has moved meanwhile: other shops deliver there. */
export const askOrderAgain = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const {locationId} = getState().app;
  await dispatch(getOrderAgainAction({useOld: false}));
  const {app, home} = getState();
  if (home.isOrAgainListCalled && app.locationId !== locationId) {
    void dispatch(GetReordersList({useOld: false}));
  }
};
