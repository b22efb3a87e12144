import {inviteGet} from '@/records/routes/invite';
import {createRouteAction} from '@/store/createRequestAction';

export const getInviteInfo = createRouteAction('invite', inviteGet);
