import {useKept} from '@/payment/useKept';
import {useGift} from '@/screens/checkout/shared/sections/gift/useGift';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateCardMessage,
  updateGiftTerms,
  updateOthersMobileNumber,
} from '@/store/orderPlacing/orderPlacingSlice';

/** The gift as the partition keeps it. */
export function useOrderGift() {
  const dispatch = useAppDispatch();
  const {
    initaldata: reply,
    CardMessage,
    Others_Mobile_Number,
    giftTerms,
    openedLines: about,
  } = useAppSelector(selectOrderPlacing);
  const [isGift, onChoose] = useKept<boolean | undefined>(about, 'isGift', undefined);
  const isYGGOrder = Boolean(reply?.isYGGOrder);
  const wrapsGifts = isYGGOrder || Boolean(reply?.have_gift_feature);
  return useGift({
    isOffered: wrapsGifts || Boolean(reply?.have_orderforothers_feature),
    wrapsGifts,
    isYGGOrder,
    // A recipient from another order makes no gift of this one.
    wasGift: isGift ?? isYGGOrder,
    onChoose,
    card: {...CardMessage, ...giftTerms, mobile: Others_Mobile_Number},
    onChange({mobile, email, hidesSender, ...card}) {
      dispatch(updateCardMessage(card));
      dispatch(updateOthersMobileNumber(mobile));
      dispatch(updateGiftTerms({email, hidesSender}));
    },
  });
}
