import {createContext, type ReactNode} from 'react';

export const SubmitContext = createContext<(() => unknown) | undefined>(undefined);

/** Enter in a one-line field inside it calls `onSubmit`, unless the field has a use of its own for the key. */
export const Form = ({onSubmit, children}: {onSubmit?: () => unknown; children: ReactNode}) => (
  <SubmitContext value={onSubmit}>{children}</SubmitContext>
);
