import {GetPlatformName} from '@/services/platformName';
import type {RootState} from '@/store/store';

import {attributeOrder} from './bannerAttribution';

export type EventProperties = Record<string, unknown>;

/** 0 stands for all verticals, and callers write it in several ways. */
const isAll = (platformId: unknown) => platformId === 0 || platformId === '0' || platformId === '';

function vertical({platform_id}: EventProperties, state: RootState): EventProperties {
  const id = isAll(platform_id) ? 0 : (platform_id ?? state.platform.platform_id);
  return {platform_id: id, 'Platform Name': id === 0 ? 'All' : GetPlatformName(id)};
}

/** What the caller says about an event, and what is known anyway. */
export function eventProperties(
  name: string,
  properties: EventProperties,
  state: RootState,
): EventProperties {
  const {Location: _, ...given} = properties;
  const area = state.app.deliveryDetails?.AddressDetailsForEdit?.location_name;
  const attribution =
    name === 'Order Placed' &&
    attributeOrder(
      state.interactions.interactions,
      given.platform_id ?? state.platform.platform_id,
    );
  return {
    ...given,
    ...(area !== undefined && {Location: area}),
    'Event Name': name,
    // An errand or a ride belongs to no vertical.
    ...(!given.service_type && vertical(given, state)),
    Language: state.app.languageId,
    ai_assistant_used:
      given.ai_assistant_used === true ||
      given.isMovaroAI === true ||
      state.movaroAI.isAiFlowActive,
    ...(attribution && {banner_attribution: attribution}),
  };
}
