import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  type ErrandNotes,
  forgetNotes,
  keepNotes,
  selectErrandPlacing,
} from '@/store/orderPlacingServices/orderPlacingServicesSlice';

/** Whoever goes back to change a parcel or an offer finds at the checkout what they have written there. */
export function useErrandNotes(about: string) {
  const dispatch = useAppDispatch();
  const {notes} = useAppSelector(selectErrandPlacing);
  const kept: ErrandNotes = notes.about === about ? notes : {};
  return {
    kept,
    keep: (written: ErrandNotes) => void dispatch(keepNotes({...written, about})),
    forget: () => void dispatch(forgetNotes(about)),
  };
}
