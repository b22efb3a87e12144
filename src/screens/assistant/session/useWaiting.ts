import {useEffect, useEffectEvent, useState} from 'react';

import type {AssistantHistoryItem} from '@/records/assistant';
import {isWorkingNote} from '@/screens/assistant/rows/historyRows';

/** The last resort, for an answer that neither comes nor fails. */
const PATIENCE_MS = 20_000;
/** Airlines and hotels are asked anew for each search. */
const TRAVEL_MS = 60_000;
const TRAVEL = ['flights', 'hotels'];
/** Not every server says when an answer is over. After words, a card or a command, silence does. */
const PAUSE_MS = 3000;

type History = readonly AssistantHistoryItem[];
type Ends = {
  /** What has come may be all. */
  onPause: () => void;
  onGiveUp: () => void;
};

/** Whether an answer is awaited. `isOver`: the server has said that nothing more comes. */
export function useWaiting(history: History, isOver: boolean, {onPause, onGiveUp}: Ends) {
  /** With what had come last before the question. */
  const [asked, setAsked] = useState<{after?: AssistantHistoryItem}>();
  /** The history that was followed by a pause. With the next one the answer goes on. */
  const [paused, setPaused] = useState<History>();
  const isWaiting = asked !== undefined && !isOver && history !== paused;
  if (asked && isOver) {
    // What comes later belongs to no question.
    setAsked(undefined);
  }

  const last = history.at(-1);
  const news = last === asked?.after ? undefined : last;
  const mayBeAll = news !== undefined && news.role !== 'user' && !isWorkingNote(news);
  const isTravel = TRAVEL.includes(news?.component_type ?? '');
  const patience = mayBeAll ? PAUSE_MS : isTravel ? TRAVEL_MS : PATIENCE_MS;
  const end = useEffectEvent(() => {
    if (mayBeAll) {
      setPaused(history);
      onPause();
    } else {
      setAsked(undefined);
      onGiveUp();
    }
  });
  useEffect(() => {
    const timer = isWaiting ? setTimeout(() => end(), patience) : undefined;
    return () => clearTimeout(timer);
  }, [isWaiting, history, patience]);
  return {
    isWaiting,
    begin() {
      setAsked({after: last});
      setPaused(undefined);
    },
    end: () => setAsked(undefined),
  };
}
