import {answerTo} from '@dev-backend/assistant/phrases';
import type {Conversation} from '@dev-backend/assistant/sessions';
import {askedIn} from '@dev-backend/assistant/socket';
import {getWorld} from '@dev-backend/world';

import type {LanguageId} from '@/constants/enumerations';
import {type CardProps, ResultCards} from '@/screens/assistant/cards/ResultCards';
import {buildAssistantComponentMessage} from '@/screens/assistant/rows/messages';

type Asking = {customer?: number; language?: LanguageId};

/** What the local assistant answers. */
export function answerOf(text: string, {customer, language = 0}: Asking = {}) {
  const talk: Conversation = {
    id: 'talk',
    customer_id: customer,
    language,
    place: {latitude: 25.3877, longitude: 51.5215},
    cart: [],
    history: [],
    feedback: [],
  };
  const asked = askedIn(talk, getWorld('default'), 'ws://localhost');
  return answerTo({...asked, text, talk});
}

/** A result card as the chat shows it. */
export const cardOf = (component_type: string, data: unknown) => (
  <ResultCards
    key={component_type + JSON.stringify(data)}
    skipAnimation
    layoutRtl={false}
    row={buildAssistantComponentMessage({component_type, data}) as CardProps['row']}
  />
);

/** The cards with which the local assistant answers. */
export const answers = (text: string, asking?: Asking) =>
  (answerOf(text, asking).cards ?? []).map(({component_type, data}) =>
    cardOf(component_type, data),
  );

/** The action that opens a screen over the chat. */
export const opened = (navigatorName: string, screenName: string, params: object = {}) =>
  expect.objectContaining({
    payload: expect.objectContaining({
      name: 'MovaroAIDynamicModal',
      params: expect.objectContaining({
        navigatorName,
        screenName,
        params: expect.objectContaining(params),
      }),
    }),
  });
