import {createContext, type ReactNode, useContext, useState} from 'react';

import {Boundary} from '@/components/Boundary';
import {Coverable} from '@/components/Coverable';
import {guardSecondPress} from '@/utils/secondPress';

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
  const [showing, setShowing] = useState(0);
  const [alert] = useState<PopUpAlert>(() => {
    let shown: PopUpAlertOptions | null = null;
    const show = (next: PopUpAlertOptions | null) => {
      shown = next;
      setOptions(next);
    };
    return {
      openAlert(next) {
        const former = shown;
        show(next);
        setShowing(count => count + 1);
        former?.onReplaced?.();
      },
      closeAlert() {
        if (shown) {
          guardSecondPress();
        }
        show(null);
      },
    };
  });
  const isOpen = Boolean(options?.title || options?.message);

  return (
    <AlertContext value={alert}>
      <Coverable isCovered={isOpen}>{children}</Coverable>
      {isOpen && (
        <Boundary name="An alert" of={options} onError={alert.closeAlert}>
          <AlertPopUp {...options} showing={showing} handleClose={alert.closeAlert} />
        </Boundary>
      )}
    </AlertContext>
  );
}
