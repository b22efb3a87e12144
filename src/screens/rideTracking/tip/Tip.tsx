import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {OptionRow} from '@/components/OptionRow';
import {useText} from '@/hooks/useText';
import type {Trip} from '@/records/ride';
import {TripCard} from '@/screens/rideTracking/cards/TripCard';
import {useAppSelector} from '@/store/hooks';
import {selectRideTracking, selectTrip} from '@/store/rideTracking/rideTrackingSlice';

import {TipPicture} from './TipPicture';
import {TipYourDriverFlow} from './TipYourDriverFlow';

/** Asks for a tip, as long as the trip takes one. */
export function Tip() {
  const text = useText();
  const trip = useAppSelector(selectTrip);
  const isPaid = useAppSelector(state => selectRideTracking(state).isTipped);
  const [tipped, setTipped] = useState<Trip>();
  const {isEnabled, ui} = trip?.tipToDriver ?? {};
  return (
    <>
      {trip && isEnabled && !isPaid && (
        <TripCard>
          <OptionRow
            lead={<TipPicture source={ui?.iconUrl} />}
            title={ui?.title ?? text('tip_card_title', 'Tip Your driver')}
            subtitle={ui?.subTitle ?? text('tip_card_about', 'Did you forget to tip your driver')}
            end={
              <ButtonV2
                size="xs"
                variant="secondary"
                icon="ri-add-fill"
                onPress={() => setTipped(trip)}>
                {text('add_tip', 'Add tip')}
              </ButtonV2>
            }
          />
        </TripCard>
      )}
      {tipped && <TipYourDriverFlow trip={tipped} onClose={() => setTipped(undefined)} />}
    </>
  );
}
