import type {BoatAddon, ChosenAddon} from '@/records/boat';

/** An add-on that was selected, with how many of it and for how long. */
export type SelectedAddon = BoatAddon & {quantity: number; hours: number};

const stepOf = ({per_qty}: BoatAddon) => Math.floor(per_qty ?? 0);

/** The lowest number that can be booked: from there the next step down takes the add-on away. */
export const leastOf = (addon: BoatAddon) => Math.max(1, stepOf(addon));

/** Selecting puts an add-on last; deselecting forgets its numbers. */
export function toggleAddon(selected: SelectedAddon[], addon: BoatAddon): SelectedAddon[] {
  return selected.some(({name}) => name === addon.name)
    ? selected.filter(({name}) => name !== addon.name)
    : [
        ...selected,
        {...addon, quantity: addon.per_qty ? leastOf(addon) : 0, hours: addon.per_hour ? 1 : 0},
      ];
}

/** One step up or down, within what is sold at once. */
export function stepAddon(selected: SelectedAddon[], wanted: string, direction: 1 | -1) {
  return selected.map(addon => {
    const {name, quantity, per_qty, max_quantity} = addon;
    if (name !== wanted || !per_qty || !max_quantity) {
      return addon;
    }
    const next = quantity + direction * stepOf(addon);
    return {
      ...addon,
      quantity: Math.max(leastOf(addon), Math.min(next, Math.floor(max_quantity))),
    };
  });
}

/** One number of hours counts for all that are booked by the hour, each up to its own limit. */
export const setHours = (selected: SelectedAddon[], hours: number): SelectedAddon[] =>
  selected.map(addon =>
    addon.per_hour ? {...addon, hours: Math.min(hours, addon.max_hour ?? hours)} : addon,
  );

export const bodyOf = (selected: SelectedAddon[]): ChosenAddon[] =>
  selected.map(({name, quantity, hours}) => ({name, quantity, duration: hours}));

/** The trip with all that is selected, in the currency; nothing while one of the prices is not known. */
export const totalOf = (trip: number | undefined, selected: SelectedAddon[]) =>
  selected.reduce<number | undefined>(
    (sum, {price, quantity, hours}) =>
      sum === undefined || price === undefined
        ? undefined
        : sum + price * Math.max(1, quantity) * Math.max(1, hours),
    trip,
  );
