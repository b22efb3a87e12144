import {type ComponentType, type ReactNode, Suspense, useEffect, useState} from 'react';

import {Boundary} from '@/components/Boundary';
import {PublicAlertPopup} from '@/components/feedback/PublicAlertPopup';
import {lazyPage} from '@/components/lazyPage';
import {PageBoundary} from '@/components/PageBoundary';
import {useAppSelector} from '@/store/hooks';
import type {ModalState} from '@/store/modal/modalSlice';
import type {RootState} from '@/store/store';

const MyAddressesModal = lazyPage(() => import('@/screens/location/chooser/MyAddressesModal'));
const ConfirmAddressesModal = lazyPage(
  () => import('@/screens/location/shipping/ConfirmAddressesModal'),
);
const MaxBasketPopup = lazyPage(() => import('@/screens/cart/basketLimit/MaxBasketPopup'));
const FilterCuisinesModal = lazyPage(
  () => import('@/screens/platform/shared/sheets/FilterCuisinesModal'),
);
const FilterSelectionsModal = lazyPage(
  () => import('@/screens/platform/shared/sheets/FilterSelectionsModal'),
);
const RatingHost = lazyPage(() => import('@/screens/orders/shared/rating/RatingHost'));
const PaidGoods = lazyPage(() => import('@/payment/orders/PaidGoods'));
const StreamingModal = lazyPage(() => import('@/screens/partner/StreamingModal'));
const TreasureEndedAlert = lazyPage(() => import('@/screens/treasure/TreasureEndedAlert'));

type AppModal = {
  Modal: ComponentType;
  isOpen: (state: ModalState, all: RootState) => boolean;
};

/** Sheets that belong to no screen, in drawing order. Each opens by its flag in the store. */
const APP_MODALS: AppModal[] = [
  {Modal: MyAddressesModal, isOpen: state => state.isMyAddressModalOpen},
  {Modal: ConfirmAddressesModal, isOpen: state => state.isConfirmAddressModalCartOpen},
  {Modal: FilterCuisinesModal, isOpen: state => state.isCuisinesModalOpen},
  {Modal: FilterSelectionsModal, isOpen: state => state.filterSelectionsObject !== null},
  {Modal: MaxBasketPopup, isOpen: state => state.maxBasketPopupVisible},
  {
    Modal: StreamingModal,
    isOpen: (_, {streaming}) => streaming.streamModal || streaming.successModal,
  },
  {Modal: TreasureEndedAlert, isOpen: (_, {treasure}) => treasure.isPopupVisible},
  // Its flags are in partitions that load with it, so it mounts once the start has settled.
  {Modal: RatingHost, isOpen: () => false},
  // Draws nothing, and can wait as long.
  {Modal: PaidGoods, isOpen: () => false},
];

/** The first page has better things to load than sheets that nobody has asked for. */
const SETTLED_MS = 2000;

function AppModalMount({Modal, isOpen}: AppModal) {
  const isWanted = useAppSelector(state => isOpen(state.modal, state));
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), SETTLED_MS);
    return () => clearTimeout(timer);
  }, []);
  return (isWanted || isSettled) && <Modal />;
}

export function ModalProvider({children}: {children: ReactNode}) {
  const hasSplashGone = useAppSelector(state => state.modal.splashUnmount);
  const hasPublicAlert = useAppSelector(state => state.app.publicAlertState.showPublicAlert);
  return (
    <>
      {children}
      {hasPublicAlert && (
        <Boundary name="The public alert">
          <PublicAlertPopup />
        </Boundary>
      )}
      {hasSplashGone &&
        APP_MODALS.map((modal, index) => (
          <PageBoundary key={index} fallback={null}>
            <Suspense fallback={null}>
              <AppModalMount {...modal} />
            </Suspense>
          </PageBoundary>
        ))}
    </>
  );
}
