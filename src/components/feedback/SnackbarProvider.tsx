import {createContext, type ReactNode, useContext, useState} from 'react';

import {Boundary} from '@/components/Boundary';

import {Snackbar, type SnackbarOptions} from './Snackbar';
import {ToastHost, type ToastOptions} from './ToastHost';

type Notices = {
  /** A dark bar for results and errors. It replaces the one that shows, and starts anew. */
  openSnackbar: (options: SnackbarOptions) => void;
  closeSnackbar: () => void;
  /** The design system's card. A second one takes over what is left of the first one's time. */
  openToast: (options: ToastOptions) => void;
  closeToast: () => void;
};

const nothing = () => {};
const NoticeContext = createContext<Notices>({
  openSnackbar: nothing,
  closeSnackbar: nothing,
  openToast: nothing,
  closeToast: nothing,
});

/** Short notices over any screen. */
export const useSnackbar = () => useContext(NoticeContext);

/** What shows, and the number of its showing: an exit that ends late must not take a newer one. */
type Slot<Options> = {options: Options; showing: number; isLeaving?: boolean};

export function SnackbarProvider({children}: {children: ReactNode}) {
  const [snackbar, setSnackbar] = useState<Slot<SnackbarOptions> | null>(null);
  const [toast, setToast] = useState<Slot<ToastOptions> | null>(null);
  const [notices] = useState<Notices>(() => {
    let showings = 0;
    return {
      openSnackbar(options) {
        showings += 1;
        setSnackbar({options, showing: showings});
      },
      closeSnackbar: () => setSnackbar(null),
      openToast(options) {
        showings += 1;
        const fresh = {options, showing: showings};
        setToast(shown => (shown && !shown.isLeaving ? {...shown, options} : fresh));
      },
      closeToast: () => setToast(null),
    };
  });

  return (
    <NoticeContext value={notices}>
      {children}
      <Boundary name="A snackbar" of={snackbar}>
        {snackbar && (snackbar.options.title || snackbar.options.message) ? (
          <Snackbar
            key={snackbar.showing}
            {...snackbar.options}
            handleClose={() => setSnackbar(shown => (shown === snackbar ? null : shown))}
          />
        ) : null}
      </Boundary>
      <Boundary name="A toast" of={toast}>
        {toast?.options.title ? (
          <ToastHost
            key={toast.showing}
            TProps={toast.options}
            onLeave={() => setToast({...toast, isLeaving: true})}
            handleClose={() => setToast(shown => (shown?.showing === toast.showing ? null : shown))}
          />
        ) : null}
      </Boundary>
    </NoticeContext>
  );
}
