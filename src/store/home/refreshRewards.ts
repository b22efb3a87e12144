import type {AppDispatch, RootState} from '@/store/store';

import {getDrawInfoAction} from './landingRequests';
import {getRewardStatusAction} from './rewardRequests';

/** An order that is placed or cancelled moves the challenge and the draws, which home has loaded before. */
export const refreshRewards = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const {gift_info, draw_info} = getState().home;
  if (gift_info) {
    void dispatch(getRewardStatusAction());
  }
  if (draw_info) {
    void dispatch(getDrawInfoAction());
  }
};
