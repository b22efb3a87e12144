/** Calls back with the name of each record that another tab of the browser has stored. A phone has no tabs. */
export const watchOtherTabs = (_onStored: (name: string) => void) => {};
