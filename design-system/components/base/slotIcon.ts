import {cloneElement, isValidElement, type ReactNode} from 'react';

type IconSlotProps = {size?: number; color?: string; arabic?: boolean};

/** Draws the caller's icon in the holder's size and colour; leaves anything but an element alone. */
export function slotIcon(icon: ReactNode, props: IconSlotProps): ReactNode {
  return isValidElement<IconSlotProps>(icon) ? cloneElement(icon, props) : icon;
}
