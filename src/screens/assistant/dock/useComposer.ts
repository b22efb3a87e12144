import {useState} from 'react';

import type {AssistantPrompt} from '@/records/assistant';
import type {Id} from '@/records/shape';

import {COMPOSER_LIMIT} from './MovaroAIInput';
import type {PickedImage} from './useImagePicker';

/** Some come without an id: the key tells them apart. */
export type Suggestion = AssistantPrompt & {key: Id};

/** What goes out to the assistant. */
export type WrittenQuestion = {
  text: string;
  image?: string;
  /** A suggestion was chosen; its fields go out besides. */
  suggestion?: object;
  isSuggested?: boolean;
};

/** Of suggestions that bring no words of their own. */
const PROMPTS: Partial<Record<string, string>> = {
  Updates: 'Show me updates on my orders',
  Suggestions: 'Give me suggestions for lunch',
};
export const promptOf = ({prompt, title}: Suggestion) =>
  prompt || (PROMPTS[title] ?? 'Show me deals on burgers');

/** The message that is being written: its text, its photo, and the suggestion that waits with it. */
export function useComposer() {
  const [draft, setDraft] = useState('');
  const [image, setImage] = useState<PickedImage | null>(null);
  const [selected, setSelected] = useState<Suggestion>();

  /** Nothing while there are no words, or too many: a photo goes out only with a text. */
  function read(): WrittenQuestion | undefined {
    const prompt = selected && promptOf(selected);
    const text = draft.trim() || (image ? '' : (prompt ?? ''));
    if (text === '' || text.length > COMPOSER_LIMIT) {
      return undefined;
    }
    return {
      text,
      image: image?.base64,
      ...(selected && {
        isSuggested: true,
        suggestion: {suggestion_id: selected.id, suggestion_content: prompt},
      }),
    };
  }
  return {
    draft,
    setDraft,
    image,
    setImage,
    selectedSuggestionId: selected?.key ?? null,
    /** A second tap takes the choice back. */
    choose: (card: Suggestion) => setSelected(card.key === selected?.key ? undefined : card),
    read,
    clear() {
      setDraft('');
      setImage(null);
      setSelected(undefined);
    },
  };
}
