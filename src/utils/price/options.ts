import {
  type Extra,
  type Option,
  OptionDesign,
  type OptionGroup,
  type PickedExtra,
  type PickedGroup,
  TOP_LEVEL,
} from '@/records/productDetails';

/** Units by the id of an option, add-on or removal. */
type Selections = Record<number, number>;

/** A group as a cart line keeps it, with what was chosen. */
export type ChosenGroup = Pick<OptionGroup, 'id' | 'pos_id'> & {
  options: Pick<Option, 'id' | 'added' | 'quantity'>[];
};

/** A tap on the option at `choiceIndex` of the group at `optionIndex`; a stepper asks for `quantity`. */
export type OptionChange = {optionIndex?: number; choiceIndex?: number; quantity?: number};

const isStepper = (group: OptionGroup) => group.DesignType === OptionDesign.STEPPER_ROWS;
const isTopLevel = (group: OptionGroup) => group.parentGroupId === TOP_LEVEL;
const chosenOf = (group: OptionGroup) => group.options.filter(option => option.added);
const withUnits = (option: Option, quantity = 0) => ({...option, quantity, added: quantity > 0});
const cleared = (group: OptionGroup) => ({
  ...group,
  options: group.options.map(option => withUnits(option)),
});

const isSingleChoice = (group: OptionGroup) =>
  group.min_selection === 1 && group.max_selection === 1 && !isStepper(group);

/** What counts towards `max_selection`: the units of a stepper, else the chosen options. */
export const selectionCount = (group: OptionGroup) =>
  chosenOf(group).reduce((sum, {quantity = 0}) => sum + (isStepper(group) ? quantity : 1), 0);

const parentGroupOf = (groups: OptionGroup[], child: OptionGroup) =>
  groups.find(group => group.pos_id === child.parentGroupId);

/** The option that opens a child group. */
export const parentOptionOf = (groups: OptionGroup[], child: OptionGroup) =>
  parentGroupOf(groups, child)?.options.find(option => option.pos_id === child.parentItemId);

/** A child group applies while its parent option is chosen, in a group that applies itself. */
export function isGroupOpen(groups: OptionGroup[], group: OptionGroup): boolean {
  let current: OptionGroup | undefined = group;
  // Bounded, because groups that name each other as parents would never end.
  for (let depth = 0; current && depth <= groups.length; depth++) {
    if (isTopLevel(current)) {
      return true;
    }
    current = parentOptionOf(groups, current)?.added ? parentGroupOf(groups, current) : undefined;
  }
  return false;
}

/** Spreads `total` units over the options, cheapest first. */
export function handleQuantityDistribution(total = 0, options: Option[] = []): Option[] {
  const cheapestFirst = [...options].sort((a, b) => a.price - b.price);
  const base = Math.floor(total / options.length);
  const rest = total % options.length;
  return options.map(one => withUnits(one, base + (cheapestFirst.indexOf(one) < rest ? 1 : 0)));
}

/** The chosen entries of a cart line's list, to restore them on a fresh reply. */
export const selectionsOf = (entries: Pick<Option, 'id' | 'added' | 'quantity'>[]): Selections =>
  Object.fromEntries(
    entries.flatMap(({id, added, quantity}) =>
      added && id !== undefined ? [[id, quantity || 1] as const] : [],
    ),
  );

/** Lines of past orders do not tell everything of their groups. */
const agree = <Id>(one?: Id, other?: Id) =>
  one === undefined || other === undefined || one === other;

/** The group with what a cart line has chosen in it. Another group may offer the same options. */
export function restoreGroup(group: OptionGroup, ofLine: readonly ChosenGroup[]): OptionGroup {
  const own = ofLine.filter(one => agree(one.id, group.id) && agree(one.pos_id, group.pos_id));
  const chosen = selectionsOf(own.flatMap(({options}) => options));
  const options = group.options.map(one =>
    withUnits(one, one.id === undefined ? 0 : chosen[one.id]),
  );
  return {...group, options};
}

/** The groups of a reply with their first choices: those of a cart line, or the cheapest required. */
export function fillInitialOptions(groups: OptionGroup[], ofLine: readonly ChosenGroup[] = []) {
  const isRestored = ofLine.some(({options}) => options.some(({added}) => added));
  const placed: OptionGroup[] = [];
  const fill = (group: OptionGroup) =>
    isRestored
      ? restoreGroup(group, ofLine)
      : {...group, options: handleQuantityDistribution(group.min_selection, group.options)};
  for (const group of groups) {
    const isFilled =
      group.min_selection >= 1
        ? (isRestored || group.disable_default_selection !== 1) &&
          (isTopLevel(group) || parentOptionOf(placed, group)?.added)
        : isRestored;
    placed.push(isFilled ? fill(group) : group);
  }
  return placed;
}

function tapped(groups: OptionGroup[], {optionIndex = -1, choiceIndex = -1}: OptionChange) {
  const group = groups[optionIndex];
  const choice = group?.options[choiceIndex];
  return group && choice ? {group, choice} : undefined;
}

/** True when the change is refused because its group is full. */
export function exceedsMaximum(groups: OptionGroup[], change: OptionChange): boolean {
  const found = tapped(groups, change);
  return (
    found !== undefined &&
    !isSingleChoice(found.group) &&
    // An edited line may hold more than the group takes by now.
    selectionCount(found.group) >= (found.group.max_selection ?? Infinity) &&
    (found.choice.quantity ?? 0) < (change.quantity ?? 0)
  );
}

function replaceSingleChoice(groups: OptionGroup[], parent: OptionGroup, choice: Option) {
  const hadChoice = chosenOf(parent).length > 0;
  return groups.map(group => {
    if (group === parent) {
      return {...group, options: group.options.map(one => withUnits(one, one === choice ? 1 : 0))};
    }
    // The options of other groups may have the same keys.
    if (!isTopLevel(parent) || group.parentGroupId !== parent.pos_id) {
      return group;
    }
    const opensFilled =
      group.parentItemId === choice.pos_id &&
      group.min_selection >= 1 &&
      group.disable_default_selection !== 1;
    if (opensFilled) {
      // One unit, even where the child needs more: the customer picks the rest.
      return {...group, options: handleQuantityDistribution(1, group.options)};
    }
    return hadChoice ? cleared(group) : group;
  });
}

/** The groups after a tap; the very same list when the tap changes nothing. */
export function changeOption(groups: OptionGroup[], change: OptionChange): OptionGroup[] {
  const found = tapped(groups, change);
  if (!found || exceedsMaximum(groups, change)) {
    return groups;
  }
  const {group, choice} = found;
  if (isSingleChoice(group)) {
    return choice.added ? groups : replaceSingleChoice(groups, group, choice);
  }
  const units = isStepper(group) ? change.quantity : Number(!choice.added);
  const options = group.options.map(one => (one === choice ? withUnits(one, units) : one));
  return groups.map(one => (one === group ? {...group, options} : one));
}

/**
 * Nothing of it shows. An option that was filled in there still counts: it may be the dish's only size,
 * which carries the price and opens other groups.
 */
export const isHiddenGroup = ({max_selection, options}: OptionGroup) =>
  max_selection === 0 || options.length === 0;

/** The customer can't choose in a hidden group, nor more than a group takes. */
const unitsNeeded = (group: OptionGroup) =>
  isHiddenGroup(group) ? 0 : Math.min(group.min_selection, group.max_selection ?? Infinity);

/** The first group that applies and holds fewer units than it needs. */
export const firstIncompleteGroup = (groups: OptionGroup[]) =>
  groups.find(
    group =>
      chosenOf(group).reduce((sum, {quantity}) => sum + (quantity || 1), 0) < unitsNeeded(group) &&
      isGroupOpen(groups, group),
  );

export const isChoiceComplete = (groups: OptionGroup[]) => !firstIncompleteGroup(groups);

/**
 * What is priced and sent: every option explicitly marked, and nothing chosen in a closed group. The
 * page's own list keeps such choices, so that they are back when the group opens again.
 */
export const visibleChoices = (groups: OptionGroup[]): PickedGroup[] =>
  groups.map(group => {
    const isOpen = isGroupOpen(groups, group);
    const units = ({added, quantity}: Option) => (isOpen && added ? quantity || 1 : 0);
    return {...group, options: group.options.map(one => withUnits(one, units(one)))};
  });

/** Add-ons or removals, each explicitly marked by `selections`. */
export const markExtras = (extras: Extra[], selections: Selections = {}): PickedExtra[] =>
  extras.map(one => ({...one, added: one.id !== undefined && Boolean(selections[one.id])}));
