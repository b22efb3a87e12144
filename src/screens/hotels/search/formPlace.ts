/** Where the search form stands. */
export type FormPlace = {
  /** In another page, which draws what surrounds the form: its choices are pending ones. */
  subView?: boolean;
  /** That page applies the pending dates itself. */
  deferMainDates?: boolean;
};
