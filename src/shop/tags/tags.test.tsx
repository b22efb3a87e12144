import {fireEvent, screen} from '@testing-library/react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {Badge} from './Badge';
import {InfoTagV2} from './InfoTagV2';

const TAGS = [{text: 'One'}, {text: 'Two'}, {text: 'Three'}];
const shown = () => TAGS.map(({text}) => text).filter(text => screen.queryByText(text));
const layOut = (text: string, width: number) =>
  fireEvent(screen.getByText(text), 'layout', {nativeEvent: {layout: {width}}});

it('shows as many tags on a tile as fit, by estimate and then by measure', () => {
  renderOnScreen(
    <InfoTagV2
      tagConfigs={TAGS}
      RenderProductsInsidePlatform
      tagHorizontalPadding={12}
      width={200}
    />,
  );
  expect(shown()).toEqual(['One', 'Two']);
  layOut('One', 120);
  expect(shown()).toEqual(['One']);
});

it.each([
  ['all tags below each other', TAGS, ['One', 'Two', 'Three']],
  ['a tag that is too wide, alone', [{text: 'One'}], ['One']],
  ['no floating tag that is too wide', [{text: 'One', design: 'badge'}], []],
  ['no stamp while the experiment is off', [{text: 'One', type: 'stamps'}], []],
])('shows in a narrow row %s', (_, tags, texts) => {
  renderOnScreen(<InfoTagV2 tagConfigs={tags} width={60} />);
  expect(shown()).toEqual(texts);
});

it.each([
  [51, false],
  [52, true],
])('a label of two words, %i of 60 wide, breaks: %s', (width, breaks) => {
  renderOnScreen(<Badge label=" Best   seller" maxWidth={60} />);
  layOut('Best seller', width);
  expect(screen.queryByText('seller') !== null).toBe(breaks);
});
