import {screen, waitFor} from '@testing-library/react-native';
import {lazy, Suspense} from 'react';
import {Text} from 'react-native';

import {renderOnScreen} from '@test/renderOnScreen';

import {Sheet} from '@/components/Sheet';

import {SheetScroll} from './SheetScroll';

type Gestures = {updateGestureHandler: (tag: number, config: object) => void};

const LateList = lazy(() =>
  Promise.resolve({
    default: () => (
      <SheetScroll>
        <Text>Here</Text>
      </SheetScroll>
    ),
  }),
);

// Otherwise the pull ends the scrolling on Android; a browser scrolls by itself.
it('shares the finger with a list that comes after the sheet', async () => {
  const {default: gestures} = jest.requireMock<{default: Gestures}>(
    'react-native-gesture-handler/lib/commonjs/RNGestureHandlerModule',
  );
  const update = jest.spyOn(gestures, 'updateGestureHandler');
  renderOnScreen(
    <Sheet isOpen scrolls={false} onClose={() => {}}>
      <Suspense>
        <LateList />
      </Suspense>
    </Sheet>,
  );
  await screen.findByText('Here');
  await waitFor(() =>
    expect(update).toHaveBeenLastCalledWith(
      expect.any(Number),
      expect.objectContaining({simultaneousHandlers: [expect.any(Number)]}),
    ),
  );
});
