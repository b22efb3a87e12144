import {selectPearlLoyaltyData} from '@/store/auth/authSlice';
import type {RootState} from '@/store/store';

export const selectIsPearlMember = (state: RootState) =>
  Boolean(selectPearlLoyaltyData(state)?.tier_level);
