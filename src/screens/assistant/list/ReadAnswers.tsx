import {ReadOut} from '@/components/ReadOut';
import type {AssistantMessage} from '@/screens/assistant/rows/messages';
import {extractMessageText} from '@/screens/assistant/rows/messageText';
import {useAppSelector} from '@/store/hooks';

import {textAsShown} from './markdown';

/** Of one that the customer has stopped, nobody wants to hear the rest. */
const isWhole = ({status}: AssistantMessage) => status === 'completed' || status === 'done';

type Props = {
  rows: AssistantMessage[];
  /** The assistant says it aloud. */
  isSpoken: boolean;
};

/** Lets screen readers say what answers the latest question, each piece once it is whole. */
export function ReadAnswers({rows, isSpoken}: Props) {
  const isMarkdown = useAppSelector(state => state.splash.splashData.movaro_ai_md_enabled);
  const answers = rows
    .slice(rows.findLastIndex(({role}) => role === 'user') + 1)
    .filter(isWhole)
    .map(({_internalId, content}) => ({
      id: String(_internalId),
      words: textAsShown(extractMessageText(content), isMarkdown),
    }));
  // A card may come before its words.
  return <ReadOut lines={answers.filter(({words}) => words)} isSpoken={isSpoken} />;
}
