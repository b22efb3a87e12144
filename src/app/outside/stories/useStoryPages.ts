import {useState} from 'react';

import type {OpenStories} from '@/device/stories/types';

/** Where the reader is in the stories, and the moves between their pages. */
export function useStoryPages({stories, onAnswer}: OpenStories, onEnd: () => void) {
  const pages = stories.flatMap(story => story.pages.map(page => ({story, page})));
  // Going back from the first page starts it anew, and so does each visit.
  const [{index, visit}, setPlace] = useState({index: 0, visit: 0});
  const [answers, setAnswers] = useState<Partial<Record<number, number>>>({});

  const moveTo = (next: number) => setPlace({index: Math.max(0, next), visit: visit + 1});
  const shown = pages[index];

  return {
    shown,
    place: shown ? shown.story.pages.indexOf(shown.page) : 0,
    visit,
    picked: answers[index],
    next: () => (index + 1 < pages.length ? moveTo(index + 1) : onEnd()),
    back: () => moveTo(index - 1),
    answer: (option: number) => {
      if (shown?.page.widget) {
        setAnswers({...answers, [index]: option});
        onAnswer(shown.story, shown.page.widget, option);
      }
    },
  };
}
