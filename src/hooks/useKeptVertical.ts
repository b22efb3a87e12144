import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {useAppDispatch, useReadState} from '@/store/hooks';
import {updatePlatformId} from '@/store/platform/platformSlice';

/**
 * Makes the vertical that a search or list was opened in current again when the customer comes back
 * to it: a vendor or basket that he has visited meanwhile leaves its own.
 */
export function useKeptVertical(isWanted = true) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const isFocused = useIsFocused();
  const [vertical] = useState(() => readState().platform.platform_id);
  useEffect(() => {
    if (isWanted && isFocused) {
      dispatch(updatePlatformId(vertical));
    }
  }, [dispatch, isWanted, isFocused, vertical]);
}
