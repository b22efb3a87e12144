import {render, screen} from '@testing-library/react-native';
import {I18nManager, Platform, ScrollView} from 'react-native';

import {SidewaysScroll} from './SidewaysScroll';

it('in Arabic on an iPhone, is told another place when it is drawn anew in the other direction', () => {
  jest.replaceProperty(I18nManager, 'isRTL', true);
  jest.replaceProperty(Platform, 'OS', 'ios');
  const results = (layoutRtl: boolean) => (
    <SidewaysScroll layoutRtl={layoutRtl} inset={0}>
      {null}
    </SidewaysScroll>
  );
  const place = () => screen.UNSAFE_getByType(ScrollView).props.contentOffset;
  const {rerender} = render(results(false));
  const before = place();
  rerender(results(false));
  expect(place()).toBe(before);
  rerender(results(true));
  expect(place()).not.toEqual(before);
});
