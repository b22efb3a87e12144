import {programJoin} from '@/records/routes/partner';
import {createRouteAction} from '@/store/createRequestAction';

export const JoinProgramApi = createRouteAction('program/join', programJoin);
