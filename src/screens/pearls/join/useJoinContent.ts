import {useLoad} from '@/hooks/useLoad';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {pearlsInterestsList} from '@/store/pearls/clubRequests';
import {selectPearlsInterestsData} from '@/store/pearls/pearlsSelectors';

/** The texts and choices of the joining form, asked for unless an earlier page has brought them. */
export function useJoinContent() {
  const dispatch = useAppDispatch();
  const content = useAppSelector(selectPearlsInterestsData);
  // Never cancelled: the next page needs it too, and only its end clears the partition's `loading`.
  const loading = useLoad(async () => content ?? dispatch(pearlsInterestsList()).unwrap());
  return {...loading, content};
}
