import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';
import {useState} from 'react';

import {usePresence} from '@/hooks/usePresence';
import type {HospitalityParams} from '@/navigation/verticalParams';
import type {ExtrasSelection} from '@/records/flight';
import {usePriceCheck} from '@/screens/flights/contact/usePriceCheck';
import {
  selectFlightsState,
  setBaggageSelections,
  setMealSelections,
} from '@/store/flights/flightsSlice';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wait} from '@/utils/wait';

import {hasAny, LEGS, type LegKey, offersOf, type Service} from './extrasChoice';

/** Long enough to read that the extra was added. */
const NOTICE_MS = 1500;

/** The choices of one service, kept on its page until Continue; and the way on from there. */
export function useExtrasPage(service: Service) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const isPresent = usePresence();
  const {extraServices, baggageSelections, mealSelections, contactDetails, passengersInformation} =
    useAppSelector(selectFlightsState);
  const isBaggage = service === 'baggage';
  const stored = isBaggage ? baggageSelections : mealSelections;
  // The review page changes the stored choice too, while this page lies below it.
  const [draft, setDraft] = useState({of: stored, selection: stored});
  const {selection} = draft.of === stored ? draft : {selection: stored};
  const offers = offersOf(extraServices, service);
  const legs = LEGS.filter(key => offers[key].length > 0);
  const [leg, setLeg] = useState<LegKey>(legs[0] ?? 'departure');
  const [openPassenger, setOpenPassenger] = useState<string | null>(null);
  const [isOfferingOther, setOfferingOther] = useState(false);
  const {navigateToPayment, isBusy, isPriced} = usePriceCheck();

  const isAdded = hasAny(selection);
  const other = isBaggage ? 'ExtraMeal' : 'ExtraBaggage';
  const hasOther = hasAny(isBaggage ? mealSelections : baggageSelections);
  const isOtherSold = isBaggage
    ? extraServices?.is_meal_available
    : extraServices?.is_baggage_available;

  function showLeg(next: LegKey) {
    setLeg(next);
    setOpenPassenger(null);
  }

  function handleContinueToPayment() {
    setOfferingOther(false);
    if (!contactDetails) {
      navigation.goBack();
      return;
    }
    void navigateToPayment(contactDetails, async () => {
      await wait(isAdded ? NOTICE_MS : 0);
      return isPresent();
    });
  }

  function handleContinue() {
    const next = legs[legs.indexOf(leg) + 1];
    if (next) {
      showLeg(next);
      return;
    }
    dispatch(isBaggage ? setBaggageSelections(selection) : setMealSelections(selection));
    if (isBaggage && isOtherSold && hasOther) {
      navigation.replace('ExtraMeal');
    } else if (isOtherSold && !hasOther) {
      setOfferingOther(true);
    } else if (isBaggage || hasOther) {
      handleContinueToPayment();
    } else {
      navigation.goBack();
    }
  }

  return {
    passengers: passengersInformation,
    included: extraServices?.included ?? [],
    legs,
    leg,
    showLeg,
    offers: offers[leg],
    allOffers: offers,
    selection,
    change: (next: ExtrasSelection) => setDraft({of: stored, selection: next}),
    openPassenger,
    togglePassenger: (id: string) => setOpenPassenger(openPassenger === id ? null : id),
    /** The booking is being priced: a choice made meanwhile would not be in it. */
    isBusy,
    /** The payment opens in a moment. */
    isAddedNow: isAdded && isPriced,
    handleContinue,
    handleContinueToPayment,
    otherOffer: {
      isOpen: isOfferingOther,
      isAdded,
      offers: offersOf(extraServices, isBaggage ? 'meal' : 'baggage'),
      hasExistingSelections: hasOther,
      onAdd() {
        setOfferingOther(false);
        navigation.replace(other);
      },
      onClose: () => setOfferingOther(false),
    },
  };
}

export type ExtrasPageState = ReturnType<typeof useExtrasPage>;
