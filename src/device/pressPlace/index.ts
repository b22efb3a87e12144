/** Only an iPhone takes buttons to be elsewhere. */
export const correctPressPlaces = () => {};
