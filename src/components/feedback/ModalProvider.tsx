import {type ComponentType, type ReactNode, Suspense} from 'react';

import {PageBoundary} from '@/components/PageBoundary';
import {lazyPage} from '@/components/lazyPage';
import {useAppSelector} from '@/store/hooks';

import {PublicAlertPopup} from './PublicAlertPopup';

const MyAddressesModal = lazyPage(() => import('@/screens/location/shared/MyAddressesModal'));
const ConfirmAddressesModal = lazyPage(
  () => import('@/screens/location/shared/ConfirmAddressesModal'),
);

type AppModal = {
  Modal: ComponentType;
  /** Stays away from the splash screen and the first-run pages. */
  isAfterSplash: boolean;
};

/** Sheets that belong to no screen, in drawing order. Each opens by its flag in the store. */
const APP_MODALS: AppModal[] = [
  {Modal: MyAddressesModal, isAfterSplash: true},
  {Modal: ConfirmAddressesModal, isAfterSplash: true},
];

export function ModalProvider({children}: {children: ReactNode}) {
  const hasSplashGone = useAppSelector(state => state.modal.splashUnmount);
  const hasPublicAlert = useAppSelector(state => state.app.publicAlertState.showPublicAlert);
  return (
    <>
      {children}
      {hasPublicAlert && <PublicAlertPopup />}
      {APP_MODALS.map(
        ({Modal, isAfterSplash}, index) =>
          (hasSplashGone || !isAfterSplash) && (
            <PageBoundary key={index} fallback={null}>
              <Suspense fallback={null}>
                <Modal />
              </Suspense>
            </PageBoundary>
          ),
      )}
    </>
  );
}
