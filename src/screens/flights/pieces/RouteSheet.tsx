import {useRef, useState} from 'react';

import {Sheet} from '@/components/Sheet';
import type {SheetProps} from '@/components/sheet/types';
import {useGoBack} from '@/hooks/useGoBack';

type Props = Omit<SheetProps, 'isOpen' | 'onClose' | 'onClosed' | 'children' | 'footer'> & {
  /** The customer leaves without a choice. */
  onDismiss?: (cause: Parameters<SheetProps['onClose']>[0]) => void;
  /** Get the function that closes the sheet, and what happens once it and its route have gone. */
  children: (close: (after?: () => void) => void) => SheetProps['children'];
  footer?: (close: (after?: () => void) => void) => SheetProps['footer'];
};

/** The sheet of a route that shows nothing else, with the page below in sight. */
export function RouteSheet({onDismiss, children, footer, ...sheet}: Props) {
  const goBack = useGoBack();
  const [isOpen, setOpen] = useState(true);
  const next = useRef<() => void>(undefined);
  const close = (after?: () => void) => {
    next.current = after;
    setOpen(false);
  };
  return (
    <Sheet
      {...sheet}
      isOpen={isOpen}
      onClose={cause => {
        onDismiss?.(cause);
        close();
      }}
      onClosed={() => {
        goBack();
        next.current?.();
      }}
      footer={footer?.(close)}>
      {children(close)}
    </Sheet>
  );
}
