import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {selectFlightsState} from '@/store/flights/flightsSlice';
import {useAppSelector} from '@/store/hooks';

/** Extras name no currency. They are sold in that of the chosen fare. */
export function useFareFormatter() {
  const {selectedCabin, selectedFlight} = useAppSelector(selectFlightsState);
  const price = selectedCabin?.price ?? selectedFlight?.summary?.price;
  return useCurrencyFormatter(price?.currency);
}
