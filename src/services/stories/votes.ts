import {isRecord} from '@/records/shape';
import {asText} from '@/services/analytics/attempt';

/** The fields of an answer, whatever kind of widget it comes from. */
const SELECTION = [
  'selectedIndex',
  'index',
  'value',
  'answer',
  'option',
  'selected',
  'left',
  'right',
  'text',
  'options',
];

type Texts = Record<string, string>;

export type StoryVote = {
  storyId: string;
  feed: string;
  widgetName: string;
  widgetData: Texts;
  selected: Texts;
};

const asTexts = (record: object): Texts =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, asText(value ?? '')]));

/** A widget reports a record, or its JSON; any other text is kept whole. */
export function parseWidgetData(data: unknown): Texts {
  if (typeof data !== 'string') {
    return isRecord(data) ? asTexts(data) : {};
  }
  try {
    const parsed: unknown = JSON.parse(data);
    return isRecord(parsed) ? asTexts(parsed) : {raw: data};
  } catch {
    return {raw: data};
  }
}

/** What the customer picked. */
export function extractVoteSelection(data: Texts): Texts {
  const picked = Object.entries(data).filter(([key, value]) => value && SELECTION.includes(key));
  return picked.length === 0 && data.raw ? {raw: data.raw} : Object.fromEntries(picked);
}
