import {useGift} from '@/screens/checkout/shared/sections/gift/useGift';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {
  selectOrderPlacing,
  updateCardMessage,
  updateGiftChoice,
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
    giftChoice,
    openedLines,
  } = useAppSelector(selectOrderPlacing);
  const isYGGOrder = Boolean(reply?.isYGGOrder);
  const wrapsGifts = isYGGOrder || Boolean(reply?.have_gift_feature);
  return useGift({
    isOffered: wrapsGifts || Boolean(reply?.have_orderforothers_feature),
    wrapsGifts,
    isYGGOrder,
    wasGift: openedLines.some(line => giftChoice.lines.includes(line))
      ? giftChoice.isGift
      : isYGGOrder,
    onChoose: isGift => dispatch(updateGiftChoice({isGift, lines: openedLines})),
    card: {...CardMessage, ...giftTerms, mobile: Others_Mobile_Number},
    onChange({mobile, email, hidesSender, ...card}) {
      dispatch(updateCardMessage(card));
      dispatch(updateOthersMobileNumber(mobile));
      dispatch(updateGiftTerms({email, hidesSender}));
    },
  });
}
