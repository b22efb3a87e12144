import {brandBranches} from '@/records/routes/nearby';
import {createRouteAction} from '@/store/createRequestAction';

/** No partition keeps them: they live as long as the stamp map. */
export const getBrandBranchesAction = createRouteAction('takewayMap/branches', brandBranches);
