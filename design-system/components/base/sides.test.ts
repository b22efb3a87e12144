import type * as sides from './sides';

type Sides = typeof sides;

// How each platform treats a text's alignment while it lays out from right to left. All leave that of a text field.
const PLATFORMS = {
  phone: {swapsTextAlign: true},
  browser: {swapsTextAlign: false},
};

const cases = Object.entries(PLATFORMS).flatMap(([platform, swaps]) =>
  [false, true].map(isRightToLeft => ({platform, isRightToLeft, ...swaps})),
);

/** Arabic stands at the right in the app, which runs right to left, and in the showcase, which does not. */
describe.each(cases)(
  '$platform, layout from right to left: $isRightToLeft',
  ({isRightToLeft, swapsTextAlign}) => {
    function load(): Sides {
      jest.resetModules();
      jest.doMock('./layoutDirection', () => ({
        isLayoutRightToLeft: () => isRightToLeft,
        swapsTextAlign,
      }));
      return jest.requireActual<Sides>('./sides');
    }

    const swap = (side: string) => (side === 'left' ? 'right' : 'left');
    // Where the platform puts what these styles say.
    const seenAt = (isAtStart: boolean) => (isAtStart === isRightToLeft ? 'right' : 'left');
    const seenAlign = (align: string) => (isRightToLeft && swapsTextAlign ? swap(align) : align);

    test.each([
      {arabic: false, start: 'left'},
      {arabic: true, start: 'right'},
    ])('a line with arabic $arabic starts at the $start', ({arabic, start}) => {
      const sides = load();
      const side = sides.startSide(arabic);
      expect({
        offset: seenAt('start' in sides.offsetFrom(side, 0)),
        align: seenAt(sides.alignTo(side) === 'flex-start'),
        row: seenAt(sides.rowFrom(side).flexDirection === 'row'),
        text: seenAlign(sides.textStyle(arabic).textAlign),
        input: sides.inputStyle(arabic).textAlign,
      }).toEqual({offset: start, align: start, row: start, text: start, input: start});
    });

    test('paddings stay at their side of the screen', () => {
      const {paddingStart, paddingEnd} = load().sidePaddings(1, 2);
      expect(isRightToLeft ? [paddingEnd, paddingStart] : [paddingStart, paddingEnd]).toEqual([
        1, 2,
      ]);
    });
  },
);
