/** While one is under way, nothing else may change how the phone plays sound. */
export const conversation = {isUnderWay: false};
