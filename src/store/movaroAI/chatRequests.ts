import {chatClose, chatFeedback, chatInit} from '@/records/routes/assistant';
import {ask} from '@/services/api/ask';
import {readInitialInfo} from '@/services/api/initialInfo';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

/** Opens a conversation at the customer's place, in their language. */
export const initChatAction = createRequestAction(
  'movaroAI/initChat',
  async (_: void, {getState, signal}) => {
    const {location_id, longitude, latitude} = getState().app.deliveryDetails ?? {};
    const {AppVersion, language_id = 0} = await readInitialInfo();
    const place = {
      location_id: location_id ?? null,
      longitude: longitude || null,
      latitude: latitude || null,
    };
    return ask(chatInit, {...place, AppVersion, language_id}, {signal});
  },
);

export const closeChatAction = createRouteAction('movaroAI/closeChat', chatClose);
export const sendFeedbackAction = createRouteAction('movaroAI/sendFeedback', chatFeedback);
