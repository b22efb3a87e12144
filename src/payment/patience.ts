// How long a payment is waited for, in milliseconds.

/** An answer that takes longer is looked for. Apple's sheet, too, gives up after 30 seconds. */
export const USUAL_ANSWER = 20_000;

/** A look that takes longer has seen nothing: one request that hangs must not hold up the customer. */
export const LONGEST_LOOK = 10_000;

/** Between two looks; it grows with their number. */
export const NEXT_LOOK = 3000;

/** From the request, or from the last "keep waiting", to the question what to do. */
export const CUSTOMERS = 60_000;
