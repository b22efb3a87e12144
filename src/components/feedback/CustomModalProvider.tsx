import {createContext, type ReactNode, useContext, useRef, useState} from 'react';

import type {ContactType} from '@/hooks/useContact';

import {ContactModal} from './ContactModal';
import {CustomModalize, type CustomModalizeProps, type ModalizeHandle} from './CustomModalize';

export type CustomModalOptions<Item = unknown> = CustomModalizeProps<Item>;

type CustomModal = {
  /**
   * Shows this content in place of any other. It is frozen as it is passed: what changes while the
   * sheet is open, the content reads itself.
   */
  openModal: <Item>(options: CustomModalOptions<Item>) => void;
  closeModal: () => void;
  /** Offers a chat with customer care, or a call. `onClose` runs when its cross or a choice has closed it. */
  openContactSheet: (type?: ContactType, onClose?: () => void) => void;
};

const nothing = () => {};
const CustomModalContext = createContext<CustomModal>({
  openModal: nothing,
  closeModal: nothing,
  openContactSheet: nothing,
});

/** The app-wide sheet that any screen fills. */
export const useCustomModal = () => useContext(CustomModalContext);

export function CustomModalProvider({children}: {children: ReactNode}) {
  const sheet = useRef<ModalizeHandle>(null);
  const contactSheet = useRef<ModalizeHandle>(null);
  const [options, setOptions] = useState<CustomModalOptions>({});
  const [contact, setContact] = useState<{type?: ContactType; onClose?: () => void}>({});
  const [modal] = useState<CustomModal>(() => ({
    openModal(next) {
      // The list's items and the function that draws them come together.
      setOptions(next as CustomModalOptions);
      sheet.current?.open();
    },
    closeModal: () => sheet.current?.close(),
    openContactSheet(type, onClose) {
      setContact({type, onClose});
      contactSheet.current?.open();
    },
  }));

  const closeContactSheet = () => {
    setContact({});
    contactSheet.current?.close();
    contact.onClose?.();
  };

  return (
    <CustomModalContext value={modal}>
      {children}
      <CustomModalize ref={sheet} {...options} />
      <ContactModal
        modalRef={contactSheet}
        type={contact.type}
        onContactModalClose={closeContactSheet}
      />
    </CustomModalContext>
  );
}
