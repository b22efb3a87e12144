import {askPermission, readPosition} from '@/device/position';
import {replyText} from '@/services/api/replyText';
import {setCurrentLocationOnlyForFirstLoad} from '@/store/app/appSlice';
import {changeDeliveryAddressFromCoords, hasPlace} from '@/store/app/deliveryPoint';
import type {AppThunk} from '@/store/store';

/**
 * Reads the phone's position for the sign-up reports, if the start could not. It becomes the delivery
 * place only when there is none: a place that the customer chose stays.
 */
export const GetLoadingDetails = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!(await askPermission()) || getState().app.current_latitude_only_for_first_load) {
    return;
  }
  try {
    const point = await readPosition('registration');
    dispatch(setCurrentLocationOnlyForFirstLoad(point));
    if (!hasPlace(getState())) {
      await dispatch(changeDeliveryAddressFromCoords(point));
    }
  } catch (error) {
    console.log('Error fetching current position:', replyText(error, ''));
  }
};
