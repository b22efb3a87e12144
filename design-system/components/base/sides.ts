import {isLayoutRightToLeft, swapsTextAlign} from './layoutDirection';

/**
 * Sides of the screen itself. `arabic` alone decides on which side a component puts a piece, while
 * the layout around it may run either way: these functions write the style that ends up there.
 */
export type Side = 'left' | 'right';

/** The side where a line begins for the reader. */
export function startSide(arabic: boolean): Side {
  return arabic ? 'right' : 'left';
}

/** The side where a line ends for the reader. */
export function endSide(arabic: boolean): Side {
  return arabic ? 'left' : 'right';
}

function isLayoutStart(side: Side): boolean {
  return (side === 'right') === isLayoutRightToLeft();
}

/** Distance of an absolutely placed piece from one side of its parent. */
export function offsetFrom(side: Side, distance: number): {start: number} | {end: number} {
  return isLayoutStart(side) ? {start: distance} : {end: distance};
}

/** Inner distances of the two sides, when they differ. */
export function sidePaddings(left: number, right: number) {
  return isLayoutStart('left')
    ? {paddingStart: left, paddingEnd: right}
    : {paddingStart: right, paddingEnd: left};
}

/** `alignItems` or `alignSelf` of a column, `justifyContent` of a row. */
export function alignTo(side: Side): 'flex-start' | 'flex-end' {
  return isLayoutStart(side) ? 'flex-start' : 'flex-end';
}

/** A text that stands at the reader's start side; Arabic is also written right to left. */
export function textStyle(arabic: boolean) {
  const isSwapped = swapsTextAlign && isLayoutRightToLeft();
  const textAlign = isSwapped ? endSide(arabic) : startSide(arabic);
  return arabic ? ({textAlign, writingDirection: 'rtl'} as const) : {textAlign};
}

/** The same for what is typed into a text field. */
export function inputStyle(arabic: boolean) {
  return {
    textAlign: startSide(arabic),
    writingDirection: arabic ? 'rtl' : 'ltr',
  } as const;
}

/** A row whose first piece stands at this side of the screen in every layout. */
export function rowFrom(side: Side) {
  return {flexDirection: isLayoutStart(side) ? 'row' : 'row-reverse'} as const;
}
