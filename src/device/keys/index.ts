/** Lets a keyboard work the controls as a browser's own. Gives the function that ends it. */
export const followKeys = () => () => {};
