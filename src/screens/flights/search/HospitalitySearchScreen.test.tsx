import {renderOnScreen} from '@test/renderOnScreen';

import {rootNavigationRef} from '@/navigation/rootReference';
import {selectFlightsState, setAiAssistantUsed} from '@/store/flights/flightsSlice';

import HospitalitySearchScreen from './HospitalitySearchScreen';

jest.mock('@/screens/hotels/shared/HotelsContent', () => ({HotelsContent: () => null}));

afterEach(() => jest.restoreAllMocks());

it.each([
  ['alone, after a look at one in the chat', ['Bottom'], {}, false],
  ['where the assistant has led', ['Bottom'], {ai_assistant_used: true}, true],
  ['once more over the chat', ['Bottom', 'MovaroAIModal'], {}, true],
])('knows whether a flight is sought with the assistant: %s', (_, open, params, isUsed) => {
  const routes = open.map(name => ({name, key: name}));
  jest.spyOn(rootNavigationRef, 'getRootState').mockReturnValue({routes} as never);
  const {store, redraw} = renderOnScreen(<></>, {customer: 102});
  store.dispatch(setAiAssistantUsed(true));
  redraw(<HospitalitySearchScreen route={{params}} />);
  expect(selectFlightsState(store.getState()).aiAssistantUsed).toBe(isUsed);
});
