import type {AssistantVendor} from '@/records/assistantShop';
import type {Tag} from '@/records/common';
import {isOn} from '@/utils/isOn';

const RED = {bg_color: '#FDE7E9', text_color: '#C0182B'};
const GREEN = {bg_color: '#E5F6EC', text_color: '#0B7A43'};

/** The operator's own tags; a vendor without any is told by what else his record offers. */
export function getPromoPills(vendor: AssistantVendor, freeDelivery: string): Tag[] {
  const {tags, discount_en: discount, free_delivery, free_delivery_text: wording} = vendor;
  if (tags.length > 0) {
    return tags;
  }
  return [
    ...(discount && discount !== '0' ? [{text: discount, ...RED}] : []),
    ...(wording || isOn(free_delivery) ? [{text: wording || freeDelivery, ...GREEN}] : []),
  ];
}
