import {deviceInfo} from '@/device/deviceInfo';
import {isRTL} from '@/device/direction';
import {signInToDocuments} from '@/device/documents';
import type {LocalFile} from '@/device/files/types';
import {
  chatAuth,
  chatFile,
  chatRating,
  chatSend,
  chatStart,
  chatUpload,
} from '@/records/routes/supportChat';
import {ask} from '@/services/api/ask';
import {createRequestAction, createRouteAction} from '@/store/createRequestAction';

export const chatAuthentication = createRequestAction(
  'chatAuthentication',
  async (_: void, {signal}): Promise<void> => {
    const {token} = await ask(chatAuth, {device_id: await deviceInfo.getUniqueId()}, {signal});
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
    const reply = await ask(chatStart, body, {signal});
    if (!reply.session_id && !reply.should_ask_for_switch) {
      throw new Error('Session ID not found');
    }
    return reply;
  },
);

export const sendMessage = createRouteAction('sendChatMessage', chatSend);
export const fetchImage = createRouteAction('fetchChatFile', chatFile);
export const sendRating = createRouteAction('sendChatRating', chatRating);

type Upload = {session_id: string; file: LocalFile};

export const sendFile = createRequestAction(
  'sendChatPhoto',
  async ({session_id, file}: Upload): Promise<void> => {
    await ask(
      chatUpload,
      {session_id, file: {...file, name: 'file.jpg'}, languageCode: 'en'},
      {validateStatus: status => status === 200},
    );
  },
);

export const sendVideo = createRequestAction(
  'sendChatVideo',
  async (upload: Upload): Promise<void> => {
    await ask(chatUpload, {...upload, languageCode: 'en'});
  },
);
