import {ariaState} from './ariaState.mjs';
import {noLeftAndRight} from './leftAndRight.mjs';
import {noWayUp} from './noWayUp.mjs';
import {openVendor} from './openVendor.mjs';
import {sharedByFeatures} from './sharedByFeatures.mjs';
import {workletCalls} from './workletCalls.mjs';

/** This project's own lint rules. */
export default {
  meta: {name: 'house'},
  rules: {
    'aria-state': ariaState,
    'no-left-and-right': noLeftAndRight,
    'no-way-up': noWayUp,
    'open-vendor': openVendor,
    'shared-by-features': sharedByFeatures,
    'worklet-calls': workletCalls,
  },
};
