/** Whether a newer release has taken this one's place. A phone carries all its scripts. */
export const isReplaced = async () => false;
