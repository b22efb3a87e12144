let departures = 0;

/** The store calls this when the customer signs out. */
export function endSession() {
  departures++;
}

/** Call it before a wait; afterwards the result says whether the same customer is still here. */
export function watchSession(): () => boolean {
  const before = departures;
  return () => departures === before;
}
