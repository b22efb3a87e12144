import {keepPress} from './keepPress';

const resting = {
  touchActive: true,
  startPageX: 100,
  startPageY: 100,
  currentPageX: 104,
  currentPageY: 97,
};
const dragging = {...resting, currentPageY: 90};

it.each([
  ['stays a press while banners turn', [resting], true],
  ['ends where a finger scrolls', [dragging], false],
  ['ends where another finger scrolls', [resting, dragging], false],
  ['stays one after an earlier scroll', [{...dragging, touchActive: false}, resting], true],
])('a press %s', (_, touchBank, isKept) => {
  const stopPropagation = jest.fn();
  keepPress({touchHistory: {touchBank}, stopPropagation});
  expect(stopPropagation).toHaveBeenCalledTimes(isKept ? 1 : 0);
});
