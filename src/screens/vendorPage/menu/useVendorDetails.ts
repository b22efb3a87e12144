import {useIsFocused} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {useSnackbar} from '@/components/feedback';
import {useGoBack} from '@/hooks/useGoBack';
import {useLoad} from '@/hooks/useLoad';
import {useRefreshAfterAbsence} from '@/hooks/useRefreshAfterAbsence';
import {useText} from '@/hooks/useText';
import {selectAudience} from '@/screens/vendorPage/selectAudience';
import {replyText} from '@/services/api/replyText';
import {useIsTakeawaySelected, useRouteVendorId, useVendorParams} from '@/shop/useVendorOf';
import {useAppDispatch, useAppSelector, useReadState} from '@/store/hooks';
import {selectHearts} from '@/store/listing/heartsSlice';

import {knownMenuParams, loadVendorDetails} from './loadVendorDetails';

/**
 * Keeps the open vendor this page's: at the opening, after a switch of take-away, a sign-in or a
 * change of membership or delivery place, and on return from another vendor. Gives the menu's params
 * once they are known, and after a long wait another try.
 */
export function useVendorDetails() {
  const text = useText();
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const goBack = useGoBack();
  const {openSnackbar} = useSnackbar();
  const params = useVendorParams();
  const vendorId = useRouteVendorId();
  const isFocused = useIsFocused();
  const isTakeaway = useIsTakeawaySelected(vendorId);
  const audience = useAppSelector(selectAudience);
  const isLost = useAppSelector(
    ({cart}) => cart.pageVendorId !== vendorId || !cart.vendorDetails.id,
  );
  const [known] = useState(() => knownMenuParams(params, readState()));

  /** The mode and the audience that the held details were asked for. */
  const wasTakeaway = useRef(false);
  const formerAudience = useRef(audience);
  async function load(signal: AbortSignal, force: boolean) {
    const loaded = await dispatch(loadVendorDetails(params, signal, force));
    wasTakeaway.current = loaded.isTakeaway;
    formerAudience.current = audience;
    return loaded.menuParams;
  }
  const {status, reply, failure, isLate, retry} = useLoad(signal => load(signal, false), vendorId);
  const heart = useAppSelector(state => selectHearts(state).changed[vendorId]);
  // The shop may have opened or closed since. What is chosen while that is asked must outlast the answer.
  useRefreshAfterAbsence(signal => load(signal, true), status === 'ready', [
    isTakeaway,
    audience,
    heart,
  ]);

  const tell = (message: string) =>
    openSnackbar({
      variant: 'error',
      title: text('load_failed_title'),
      message: message || text('page_failed_text'),
    });

  const leave = useEffectEvent(() => {
    goBack();
    tell(failure);
  });
  // A covered page waits until it is in view again: going back now would close the one above.
  useEffect(() => {
    if (status === 'failed' && !isLate && isFocused) {
      leave();
    }
  }, [status, isLate, isFocused]);

  const reload = useEffectEvent((signal: AbortSignal) =>
    load(signal, true).catch((error: unknown) => !signal.aborted && tell(replyText(error, ''))),
  );
  useEffect(() => {
    const wanted = new AbortController();
    const isOutdated = isTakeaway !== wasTakeaway.current || audience !== formerAudience.current;
    if (status === 'ready' && isFocused && (isLost || isOutdated)) {
      void reload(wanted.signal);
    }
    return () => wanted.abort();
  }, [status, isFocused, isLost, isTakeaway, audience]);

  return {menuParams: known ?? reply, onRetry: isLate ? retry : undefined};
}
