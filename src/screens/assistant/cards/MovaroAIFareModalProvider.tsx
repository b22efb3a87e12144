import {createContext, type ReactNode, useContext, useMemo, useState} from 'react';

import type {FlightOffer} from '@/records/flight';
import {FareSelectionModal} from '@/screens/flights/shared/FareSelectionModal';
import {SoldOutModal} from '@/screens/hotels/shared/SoldOutModal';

type FareModal = {
  showFareModal: boolean;
  selectedFlight: FlightOffer | null;
  openFareModal: (flight: FlightOffer) => void;
  closeFareModal: () => void;
};

/** Outside the chat a flight's card opens nothing. */
const NONE: FareModal = {
  showFareModal: false,
  selectedFlight: null,
  openFareModal: () => {},
  closeFareModal: () => {},
};

const Context = createContext(NONE);

export const useMovaroAIFareModal = () => useContext(Context);

/** Above the chat: the fares of the flight whose card was tapped, and the sheet of a full hotel. */
export function MovaroAIFareModalProvider({children}: {children: ReactNode}) {
  const [selectedFlight, setFlight] = useState<FlightOffer | null>(null);
  const modal = useMemo(
    () => ({
      showFareModal: selectedFlight !== null,
      selectedFlight,
      openFareModal: setFlight,
      closeFareModal: () => setFlight(null),
    }),
    [selectedFlight],
  );
  return (
    <Context value={modal}>
      {children}
      {selectedFlight && (
        <FareSelectionModal
          visible
          fromMovaroAI
          flight={selectedFlight}
          onClose={modal.closeFareModal}
        />
      )}
      <SoldOutModal isMovaroAI />
    </Context>
  );
}
