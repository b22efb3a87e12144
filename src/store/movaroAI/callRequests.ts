import {realtimeToken, realtimeTool} from '@/records/routes/assistantCall';
import {createRouteAction, POLL, REPEATABLE} from '@/store/createRequestAction';

/** Opens a call to the assistant's voice. Nobody waits long for a call to be answered. */
export const startCallAction = createRouteAction('movaroAI/startCall', realtimeToken, POLL);

export const runToolAction = createRouteAction('movaroAI/runTool', realtimeTool, REPEATABLE);
