import {Sideways} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Fare, FlightOffer} from '@/records/flight';
import {FareCard} from '@/screens/flights/fares/FareCard';
import {FlightLoadingBubble} from '@/screens/flights/fares/FlightLoadingBubble';
import {useFareCheck} from '@/screens/flights/fares/useFareCheck';
import {isReturnTrip} from '@/screens/flights/shared/tripType';
import AnalyticService from '@/services/analytics/AnalyticService';
import {hp, wp} from '@/utils/sizing';

type Props = {
  visible: boolean;
  flight: FlightOffer;
  onClose?: () => void;
  /** The passengers' page then opens over the assistant's chat. */
  fromMovaroAI?: boolean;
};

const record = (what: string, component: string, more = {}) =>
  AnalyticService.recordEvent(`flights_fare_selection_${what}_clicked`, null, {
    'Screen Name': 'Fare Selection',
    component,
    ...more,
  });

/** The fares of an offer side by side. The chosen one is checked before the booking begins. */
export function FareSelectionModal({visible, flight, onClose, fromMovaroAI = false}: Props) {
  const text = useText();
  const {handleSelectFare, isChecking} = useFareCheck(flight, {fromMovaroAI, onClose});
  const {cabins, summary, id} = flight;

  const counts = [
    text('flights_one_fare', 'One fare'),
    text('flights_two_fares', 'Two fares'),
    text('flights_three_fares', 'Three fares'),
  ];
  const count = cabins.length;
  const title =
    count === 0
      ? text('flights_no_fares_available', 'No fares available')
      : `${counts[count - 1] ?? `${count} ${text('flights_fares', 'fares')}`} ${text('flights_available', 'available')}`;

  const select = (fare: Fare) => {
    record('select', 'select_fare_button', {cabin_title: fare.title, flight_id: id});
    void handleSelectFare(fare);
  };
  return (
    <Sheet
      isOpen={visible}
      title={title}
      handle="above"
      isDismissible={!isChecking}
      backgroundColor={colors.background}
      onClose={cause => {
        if (cause === 'overlay') {
          record('backdrop', 'backdrop');
        } else if (cause === 'cross') {
          record('close', 'close_button');
        }
        onClose?.();
      }}>
      <View>
        <Sideways contentContainerStyle={styles.fares}>
          {cabins.map((fare, index) => (
            <FareCard
              key={fare.token ?? fare.id ?? index}
              fare={fare}
              price={fare.price ?? summary?.price}
              isReturn={isReturnTrip(flight)}
              isOnly={count === 1}
              disabled={isChecking}
              onSelect={() => select(fare)}
            />
          ))}
        </Sideways>
        {isChecking && <FlightLoadingBubble type="fare" />}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  fares: {gap: wp(12), paddingTop: hp(4), paddingBottom: hp(24), paddingHorizontal: wp(16)},
});
