import {createContext, type ReactNode, useContext, useState} from 'react';

import {Coverable} from '@/components/Coverable';

import {AlertPopUp, type PopUpAlertOptions} from './AlertPopUp';

type PopUpAlert = {
  /** Shows an alert in place of any other. Its buttons do not close it: call `closeAlert`. */
  openAlert: (options: PopUpAlertOptions) => void;
  closeAlert: () => void;
};

const AlertContext = createContext<PopUpAlert>({openAlert: () => {}, closeAlert: () => {}});

/** The centred alert. */
export const usePopUpAlert = () => useContext(AlertContext);

export function AlertProvider({children}: {children: ReactNode}) {
  const [options, setOptions] = useState<PopUpAlertOptions | null>(null);
  const [alert] = useState<PopUpAlert>(() => ({
    openAlert: setOptions,
    closeAlert: () => setOptions(null),
  }));
  const isOpen = Boolean(options?.title || options?.message);

  return (
    <AlertContext value={alert}>
      <Coverable isCovered={isOpen}>{children}</Coverable>
      {isOpen && <AlertPopUp {...options} handleClose={alert.closeAlert} />}
    </AlertContext>
  );
}
