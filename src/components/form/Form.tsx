import {createContext, type ReactNode} from 'react';

import {hasMouse} from '@/device/keys';

export const SubmitContext = createContext<(() => unknown) | undefined>(undefined);

type Props = {
  onSubmit?: () => unknown;
  /** On a phone only the button does it: the keyboard's "Done" is pressed to see what else there is. */
  needsButton?: boolean;
  children: ReactNode;
};

/** Enter in a one-line field inside it calls `onSubmit`, unless the field has a use of its own for the key. */
export const Form = ({onSubmit, needsButton = false, children}: Props) => (
  <SubmitContext value={needsButton && !hasMouse() ? undefined : onSubmit}>
    {children}
  </SubmitContext>
);
