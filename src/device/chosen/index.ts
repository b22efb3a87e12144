type Chosen = {'aria-selected'?: boolean};

/** The state of a button that stays chosen, such as a chip. Tabs say `aria-selected` by themselves. */
export const chosen = (isChosen: boolean): Chosen => ({'aria-selected': isChosen});
