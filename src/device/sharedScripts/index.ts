/** A phone has all scripts at hand. */
export function loadSharedScripts() {}
