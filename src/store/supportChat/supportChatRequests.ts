import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import {signInToDocuments} from '@/device/documents';
import type {LocalFile} from '@/device/files/types';
import type {BodyOf} from '@/records/route';
import {
  chatAuth,
  chatFile,
  chatRating,
  chatSend,
  chatStart,
  chatUpload,
} from '@/records/routes/supportChat';
import {ask} from '@/services/api/ask';
import {isCancelled} from '@/services/api/errors';
import {replyText} from '@/services/api/replyText';
import {createRequestAction, createRouteAction, REPEATABLE} from '@/store/createRequestAction';

/** The customer sees only a general text, or the fall-back; the log has the back end's own words. */
const logged = (label: string) => (error: unknown) => {
  if (!isCancelled(error)) {
    console.log(label, replyText(error, ''));
  }
  throw error;
};

export const chatAuthentication = createRequestAction(
  'chatAuthentication',
  async (_: void, {signal}): Promise<void> => {
    const {token} = await ask(
      chatAuth,
      {device_id: await deviceInfo.getUniqueId()},
      {signal},
    ).catch(logged('chatAuthentication Error:'));
    await signInToDocuments('chatApp', token);
  },
);

type Start = {order_id?: number | string; type?: string | null; force: boolean};
type Started = {session_id?: string; should_ask_for_switch?: boolean};

export const startSession = createRequestAction(
  'startSession',
  async ({order_id, type, force}: Start, {getState, signal}): Promise<Started> => {
    const {app, auth} = getState();
    const body = {
      device_id: await deviceInfo.getUniqueId(),
      fcm_token: app.fcmToken,
      customer_id: auth.userData.id,
      order_id: order_id || null,
      languageCode: isRTL() ? ('ar' as const) : ('en' as const),
      type: type || null,
      force,
    };
    const reply = await ask(chatStart, body, {signal}).catch(logged('startSession Error:'));
    if (!reply.session_id && !reply.should_ask_for_switch) {
      throw new Error('Session ID not found');
    }
    return reply;
  },
);

export const sendMessage = createRequestAction('sendChatMessage', (body: BodyOf<typeof chatSend>) =>
  ask(chatSend, body, REPEATABLE).catch(logged('sendMessage Error:')),
);
export const fetchImage = createRequestAction('fetchChatFile', (body: BodyOf<typeof chatFile>) =>
  ask(chatFile, body, REPEATABLE).catch(logged('Error fetching image:')),
);
export const sendRating = createRouteAction('sendChatRating', chatRating, REPEATABLE);

type Upload = {session_id: string; file: LocalFile};

export const sendFile = createRequestAction(
  'sendChatPhoto',
  async ({session_id, file}: Upload): Promise<void> => {
    await ask(
      chatUpload,
      {session_id, file: {...file, name: 'file.jpg'}, languageCode: 'en'},
      {validateStatus: status => status === 200},
    ).catch(logged('sendFile Error:'));
  },
);

export const sendVideo = createRequestAction(
  'sendChatVideo',
  async (upload: Upload): Promise<void> => {
    await ask(chatUpload, {...upload, languageCode: 'en'}).catch(logged('sendVideo Error:'));
  },
);
