type Shown = {isViewable: true};

/** Handles and marks that screens far apart share for one run. None of them redraws anything. */
export const globalValues: {
  /** A vendor or product is being opened: further taps do nothing. */
  isNav: boolean;
  /** The sheet of all verticals; screens close it before they navigate. */
  platformModalRef: {open: () => void; close: () => void} | null;
  /** Tells the header whether the hero banner is in view. */
  toggleTopnavbar: ((shown?: Shown) => void) | null;
  /** Shows or hides the details of a hotel's rooms. */
  toggleRoomDetails: ((shown: Shown | null) => void) | null;
  isBusy: boolean;
} = {
  isNav: false,
  platformModalRef: null,
  toggleTopnavbar: null,
  toggleRoomDetails: null,
  isBusy: false,
};
