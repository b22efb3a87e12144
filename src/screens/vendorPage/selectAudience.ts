import {selectProType} from '@/store/auth/authSlice';
import type {RootState} from '@/store/store';

/** Whom a vendor's details speak to, as one text: heart, Pro tag, fee and distance differ by it. */
export function selectAudience(state: RootState) {
  const {latitude, longitude} = state.app.deliveryDetails ?? {};
  return JSON.stringify([state.auth.isLogin, selectProType(state), latitude, longitude]);
}
