/** A browser's back button leaves the page: there is no request to answer. */
export const useBackRequest: (active: boolean, onBack: () => void) => void = () => {};
