import {useFocusEffect} from '@react-navigation/native';
import {useState} from 'react';

import {useGo} from '@/hooks/useGo';
import {useNotice} from '@/hooks/useNotice';
import {useSend} from '@/hooks/useSend';
import {useText} from '@/hooks/useText';
import type {OrderVerifyResponse} from '@/records/verify';
import {useCheckoutAddress} from '@/shop/cart/useCheckoutAddress';
import {useTellVerifyFailure} from '@/shop/cart/useTellVerifyFailure';
import {setOrderVerificationData} from '@/store/cart/cartSlice';
import {selectUnifiedBaskets, type UnifiedBasket} from '@/store/cart/unifiedCart';
import {setOnCheckoutClicked} from '@/store/common/commonSlice';
import {isGcc} from '@/store/country/market';
import {useAppDispatch, useReadState} from '@/store/hooks';
import {applyVendorPriceChanges} from '@/store/multiCart/multiCartSlice';
import {writeDeliveryTimes} from '@/store/orderPlacing/basketRequests';
import {mergeStarsVendors} from '@/store/orderPlacing/createVerifyPayload';
import {addUnavailable, failureOf, takeFindings} from '@/store/orderPlacing/findings';
import {getPriceChanges, type PriceChange} from '@/store/orderPlacing/priceChanges';
import {withAvailableLines} from '@/store/orderPlacing/unavailableItems';
import {readVerify} from '@/store/orderPlacing/verify';
import {giveUpOnLeaving} from '@/store/orderPlacing/verifyUnderLoader';

import {recordCheckoutClick, selectInStore, verifyBaskets} from './checkoutSteps';

/** A reply with the baskets that it answers, in that order. */
type Verified = {reply: OrderVerifyResponse; baskets: UnifiedBasket[]; addressId?: number | null};

type Options = {
  selected: UnifiedBasket[];
  payableTotal: number;
  handedOn: {isMovaroAI?: boolean};
  onUnavailable: () => void;
  onPriceChanges: () => void;
};

const ONE_VENDOR_ONLY =
  'Sorry, we are unable to process a multi-order from different vendors. Please order items separately.';
const ALL_UNAVAILABLE = 'All items in your cart are unavailable. Please update your cart.';

/** The way from the hub's pay button to the checkout of the selected baskets. */
export function useHubCheckout(options: Options) {
  const dispatch = useAppDispatch();
  const readState = useReadState();
  const go = useGo();
  const text = useText();
  const notify = useNotice();
  const {send} = useSend();
  const tellFailure = useTellVerifyFailure();
  const {ensureAddress, afterPlace, confirmIfFar, tellRefusedAddress} = useCheckoutAddress();
  const [pending, setPending] = useState<Verified & {changes: PriceChange[]}>();

  useFocusEffect(giveUpOnLeaving);

  const tell = (message: string) => notify(message, {title: ''});

  const handOver = ({reply, baskets, addressId}: Verified) => {
    // For an address that the phone has found meanwhile, the checkout asks for its own bill.
    const isSame = readState().app.deliveryDetails?.address_id === addressId;
    const passResponseData = isSame ? reply : undefined;
    go('Private', 'MultiCheckoutScreen', {passResponseData, baskets, ...options.handedOn});
  };

  const checkUpdatedPrices = (verified: Verified) => {
    const {summaries} = readVerify(verified.reply);
    const changes = getPriceChanges(mergeStarsVendors(verified.baskets), summaries);
    setPending({...verified, changes});
    if (changes.length > 0) {
      options.onPriceChanges();
    } else {
      handOver(verified);
    }
  };

  /** The checkout waits while the customer is asked about an address that is far from the phone. */
  const confirmAddress = (verified: Verified) => {
    const park = (reply: OrderVerifyResponse | null) => {
      dispatch(setOnCheckoutClicked(reply !== null));
      dispatch(setOrderVerificationData(reply));
    };
    park(verified.reply);
    confirmIfFar(() => {
      park(null);
      checkUpdatedPrices(verified);
    });
  };

  const goOn = (verified: Verified) => {
    const {reply, baskets} = verified;
    const {refusal} = readVerify(reply);
    if (refusal) {
      (refusal.isAboutAddress ? tellRefusedAddress : tell)(refusal.message);
      return;
    }
    dispatch(writeDeliveryTimes(reply, baskets));
    const found = dispatch(takeFindings(reply, baskets));
    const failure = failureOf(reply);
    if (found.length > 0) {
      dispatch(addUnavailable(found));
      options.onUnavailable();
    } else if (failure) {
      tell(failure);
    } else {
      confirmAddress(verified);
    }
  };

  const checkOutSelected = () => {
    const {selected} = options;
    if (selected.length === 0) {
      return;
    }
    recordCheckoutClick(readState(), selected, options.payableTotal);
    if (!readState().auth.isLogin) {
      go('Auth', 'AuthPhoneLogin', {fromBasket: true});
      return;
    }
    if (isGcc(readState()) && selected.length > 1) {
      tell(text('hub_one_vendor_when_shipping', ONE_VENDOR_ONLY));
      return;
    }
    dispatch(selectInStore(selected));
    // In a shipping market the address screens verify, and have to know that it is for baskets.
    dispatch(setOnCheckoutClicked(isGcc(readState())));
    if (!ensureAddress()) {
      return;
    }
    const baskets = withAvailableLines(selected, readState().multiCart.unavailable_items);
    if (baskets.length === 0) {
      tell(text('hub_all_unavailable', ALL_UNAVAILABLE));
      return;
    }
    const addressId = readState().app.deliveryDetails?.address_id;
    void send({
      request: () => dispatch(verifyBaskets(baskets)),
      onDone: reply => goOn({reply, baskets, addressId}),
      onFailed: (_, error) => tellFailure(error),
    });
  };

  /** The checkout gets the baskets that were verified, at their new prices. */
  const acceptPriceChange = () => {
    if (!pending) {
      return;
    }
    dispatch(applyVendorPriceChanges(pending.changes));
    const held = selectUnifiedBaskets(readState());
    const baskets = pending.baskets.map(sent => {
      const now = held.find(one => one.basketId === sent.basketId);
      const items = sent.items.map(line => {
        const priced = now?.items[line.index];
        const isSame = priced?.productId === line.productId && priced.quantity === line.quantity;
        // One that is paid for by now stays as it was verified: the checkout then sees that it has gone.
        return isSame ? priced : line;
      });
      return {...(now ?? sent), items};
    });
    setPending(undefined);
    handOver({...pending, baskets});
  };

  const checkoutAll = () => afterPlace(checkOutSelected);
  return {checkoutAll, priceChanges: pending?.changes, acceptPriceChange};
}
