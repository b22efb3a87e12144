import type {ComponentType, ReactNode} from 'react';

import {useAppSelector} from '@/store/hooks';

type AppModal = {
  Modal: ComponentType;
  /** Stays away from the splash screen and the first-run pages. */
  isAfterSplash: boolean;
};

/** Sheets that belong to no screen. Each opens by its own flag of the `modal` partition. */
const APP_MODALS: AppModal[] = [];

export function ModalProvider({children}: {children: ReactNode}) {
  const hasSplashGone = useAppSelector(state => state.modal.splashUnmount);
  return (
    <>
      {children}
      {APP_MODALS.map(
        ({Modal, isAfterSplash}, index) =>
          (hasSplashGone || !isAfterSplash) && <Modal key={index} />,
      )}
    </>
  );
}
