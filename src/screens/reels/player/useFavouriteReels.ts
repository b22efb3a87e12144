import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {afterAnimations} from '@/screens/reels/afterAnimations';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {buildFavouritesParams} from '@/store/reels/favouritesParams';
import {getFavouriteReelsAction} from '@/store/reels/reelsRequests';
import {
  clearFavouriteReels,
  invalidateFavouriteReelsCache,
  type Playback,
  selectReels,
  setPlaybackReels,
} from '@/store/reels/reelsSlice';

/** Asks for the hearts whenever the player comes to the front: a product's page may have changed one. */
export function useFavouriteReels(playback: Playback) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLogin = useAppSelector(state => state.auth.isLogin);
  const feed_id = useAppSelector(state => selectReels(state).feedId);
  const country_code = useAppSelector(state => buildFavouritesParams(state).country_code);

  // A second player, opened from a page over this one, has left the hearts of its own feed.
  const isOtherFeed = feed_id !== playback.feedId;
  useEffect(() => {
    if (isFocused && isOtherFeed) {
      dispatch(setPlaybackReels(playback));
    }
  }, [dispatch, isFocused, isOtherFeed, playback]);

  useEffect(() => {
    if (isFocused && !isLogin) {
      dispatch(clearFavouriteReels());
    }
    if (!isFocused || !isLogin || feed_id === null) {
      return undefined;
    }
    return afterAnimations(() => {
      dispatch(invalidateFavouriteReelsCache());
      void dispatch(getFavouriteReelsAction({feed_id, country_code}));
    });
  }, [dispatch, isFocused, isLogin, feed_id, country_code]);
}
