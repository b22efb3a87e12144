import type {Sheet} from '@dev-backend/pictures/pen';

export type Recipe = {colour: string; colours: string[]; extras: string[]};

/** Draws about the origin, within 50 units of it. */
export type Thing = (sheet: Sheet, recipe: Recipe) => void;
