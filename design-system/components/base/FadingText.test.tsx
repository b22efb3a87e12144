import {fireEvent, render, screen} from '@testing-library/react-native';

import {FadingText} from './FadingText';

test.each([
  {boxWidth: 0, textWidth: 300, fades: false},
  {boxWidth: 100, textWidth: 60, fades: false},
  {boxWidth: 100, textWidth: 101, fades: false},
  {boxWidth: 100, textWidth: 102, fades: true},
])('text of $textWidth in a box of $boxWidth fades: $fades', ({boxWidth, textWidth, fades}) => {
  render(<FadingText text="Mirqab Street" fadeColor="#FFFFFF" />);
  const layout = (width: number) => ({nativeEvent: {layout: {x: 0, y: 0, width, height: 20}}});
  const [measured] = screen.getAllByText('Mirqab Street', {includeHiddenElements: true});
  fireEvent(measured!, 'layout', layout(textWidth));
  fireEvent(screen.getByText('Mirqab Street'), 'layout', layout(boxWidth));

  expect(JSON.stringify(screen.toJSON()).includes('rowFade')).toBe(fades);
});
