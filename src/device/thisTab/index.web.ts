const KEY = 'thisTab';

/** Each tab has a storage of its own, which outlives loading the page anew. */
export const thisTab = sessionStorage.getItem(KEY) ?? crypto.randomUUID();
sessionStorage.setItem(KEY, thisTab);
