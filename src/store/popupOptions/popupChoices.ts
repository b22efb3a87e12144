// The pop-ups follow the product page's option rules, except in how a group is first filled and in
// that a group which closes forgets its choices.
import type {Option, OptionGroup} from '@/records/productDetails';
import {
  changeOption,
  type ChosenGroup,
  fillInitialOptions,
  isGroupOpen,
  type OptionChange,
  visibleChoices,
} from '@/utils/price/options';

/** One unit goes to the cheapest option, the others round the list in its own order. */
function spread(total: number, options: Option[]): Option[] {
  const lowest = Math.min(...options.map(option => option.price));
  const cheapest = options.findIndex(option => option.price === lowest);
  const places = options.map((_, index) => index);
  const firstRound = [cheapest, ...places.filter(index => index !== cheapest)].slice(0, total);
  const rest = total - firstRound.length;
  return options.map((option, index) => {
    const later = Math.floor(rest / options.length) + Number(index < rest % options.length);
    const quantity = Number(firstRound.includes(index)) + later;
    return {...option, quantity, added: quantity > 0};
  });
}

function prefilled(group: OptionGroup): OptionGroup {
  const total = group.disable_default_selection ? 0 : group.min_selection;
  return {...group, options: spread(group.max_selection === 0 ? 0 : total, group.options)};
}

/** Fills the groups that have opened, and those that their first choices open in turn. */
function fillOpened(groups: OptionGroup[], wasOpen: boolean[]): OptionGroup[] {
  const isOpen = groups.map(group => isGroupOpen(groups, group));
  const hasOpened = (index: number) => isOpen[index] && !wasOpen[index];
  if (!groups.some((_, index) => hasOpened(index))) {
    return groups;
  }
  const filled = groups.map((group, index) => (hasOpened(index) ? prefilled(group) : group));
  return fillOpened(
    filled,
    isOpen.map((open, index) => open || wasOpen[index] === true),
  );
}

/** The groups of a reply with their first choices, or with those of the cart line that is edited. */
export const firstChoices = (groups: OptionGroup[], ofLine: readonly ChosenGroup[] = []) =>
  visibleChoices(
    ofLine.some(({options}) => options.some(({added}) => added))
      ? fillInitialOptions(groups, ofLine)
      : fillOpened(groups, []),
  );

export function toggleChoice(groups: OptionGroup[], change: OptionChange) {
  const wasOpen = groups.map(group => isGroupOpen(groups, group));
  return visibleChoices(fillOpened(changeOption(groups, change), wasOpen));
}
