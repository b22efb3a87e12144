import type {UnknownAction} from '@reduxjs/toolkit';

import AnalyticService from '@/services/analytics/AnalyticService';
import type {RootState} from '@/store/store';

import {addInteraction} from './interactionsSlice';

/** A banner that was held already counts once: then the last record is not the one just added. */
export function reportInteraction(action: UnknownAction, {interactions}: RootState) {
  if (
    addInteraction.match(action) &&
    interactions.interactions.at(-1) === action.payload &&
    AnalyticService.isFeatureEnabled('in_app_interaction_tracking')
  ) {
    const {timestamp: _, ...banner} = action.payload;
    AnalyticService.recordEvent(String(banner.interaction_type), null, banner);
  }
}
