import {programJoin} from '@/records/routes/partner';
import {createRouteAction, REPEATABLE} from '@/store/createRequestAction';

export const JoinProgramApi = createRouteAction('program/join', programJoin, REPEATABLE);
