/** A browser has its own `crypto`, and the app reads bytes with `utils/bytes`. */
export function fillCryptoGlobals() {}
