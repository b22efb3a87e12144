/** A phone shows no title beside the page's own. */
export const followPageTitles = () => () => {};
