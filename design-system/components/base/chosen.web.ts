type Chosen = {'aria-pressed': boolean};

/** In a browser only tabs and options are selected; a button is pressed. */
export const chosen = (isChosen: boolean): Chosen => ({'aria-pressed': isChosen});
