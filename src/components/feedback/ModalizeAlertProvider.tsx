import {createContext, type ReactNode, useContext, useRef, useState} from 'react';

import {AlertModalize, type ModalizeAlertOptions} from './AlertModalize';
import type {ModalizeHandle} from './CustomModalize';

type ModalizeAlert = {
  /** Shows a sheet in place of any other alert sheet. Its buttons do not close it. */
  openAlert: (options: ModalizeAlertOptions) => void;
  closeAlert: () => void;
};

const ModalizeAlertContext = createContext<ModalizeAlert>({
  openAlert: () => {},
  closeAlert: () => {},
});

/** The alert that rises from the bottom edge. */
export const useModalizeAlert = () => useContext(ModalizeAlertContext);

export function ModalizeAlertProvider({children}: {children: ReactNode}) {
  const sheet = useRef<ModalizeHandle>(null);
  // The options stay, so that the sheet keeps its content while it slides away.
  const [options, setOptions] = useState<ModalizeAlertOptions>({});
  const [alert] = useState<ModalizeAlert>(() => ({
    openAlert(next) {
      setOptions(next);
      sheet.current?.open();
    },
    closeAlert: () => sheet.current?.close(),
  }));

  return (
    <ModalizeAlertContext value={alert}>
      {children}
      <AlertModalize ref={sheet} {...options} />
    </ModalizeAlertContext>
  );
}
