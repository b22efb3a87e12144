/**
 * Plays a bundled sound beside whatever else is heard, and gives the function that stops it. A sound
 * that cannot be played stays silent.
 */
export type PlaySound = (source: number, repeat: boolean) => () => void;
