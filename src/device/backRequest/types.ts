/**
 * Answers the system's back request while active; whoever became active last answers alone, and the
 * screen below stays.
 */
export type UseBackRequest = (isActive: boolean, onBack: () => void) => void;
