import {storyReader} from '@/device/stories/reader';

import InAppStoryService from './InAppStoryService';
import {extractVoteSelection, parseWidgetData} from './votes';

it.each([
  ['a record', {selectedIndex: 1, other: 'x'}, {selectedIndex: '1'}],
  ['its JSON', '{"selectedIndex":1,"answer":""}', {selectedIndex: '1'}],
  ['a list', '[1,2]', {raw: '[1,2]'}],
  ['a plain text', 'yes', {raw: 'yes'}],
  ['nothing', undefined, {}],
])('reads an answer from %s', (_, data, selected) => {
  expect(extractVoteSelection(parseWidgetData(data))).toEqual(selected);
});

it('greets a new customer once', async () => {
  const greet = async () => {
    await InAppStoryService.showOnboardingStories();
    const stories = storyReader.current()?.stories.map(({id}) => id);
    await InAppStoryService.closeStoryReader();
    return stories;
  };
  expect(await greet()).toBeUndefined();
  InAppStoryService.setUserId('101');
  expect(await greet()).toEqual(['welcome']);
  expect(await greet()).toBeUndefined();

  // The next customer of this phone has been here for years.
  InAppStoryService.clearUserId();
  InAppStoryService.setUserId('102');
  expect(await greet()).toBeUndefined();
});
