import {ATTRIBUTION_TOKENS} from '@/constants/attributionTokens';
import AnalyticService from '@/services/analytics/AnalyticService';
import type {EventProperties} from '@/services/analytics/eventProperties';
import type {RootState} from '@/store/store';

/** Dispatch it only after the add has answered true. The campaign parameters win over `properties`. */
export const recordAddedItem =
  (properties: EventProperties, {sendToFirebase = false} = {}) =>
  (_: unknown, getState: () => RootState) =>
    AnalyticService.recordEvent(
      'Add Item to Cart',
      ATTRIBUTION_TOKENS.addItemToCart,
      {...properties, ...getState().services.utmParams},
      {sendToFirebase},
    );
