import {
  hasPayLaterTexts,
  isBnplPayLaterFeatureEnabled,
  type PayLaterWidgetInfo,
} from '@/payment/payLater/payLaterRules';
import type {VendorSection} from '@/records/vendorLanding';

export const PAY_LATER_VENDOR_SECTION_TYPE = 'pay_later_widget';

export type LandingRow = VendorSection | {item_type: typeof PAY_LATER_VENDOR_SECTION_TYPE};

const LEADING_TYPES = ['banners', 'custom_list_group_full_width'];

export const shouldShowPayLaterWidget = hasPayLaterTexts;

/** The page's rows: its sections, with the pay-later card after the banners at the top. */
export function withVendorPayLaterSection(
  sections: readonly VendorSection[] = [],
  widget?: PayLaterWidgetInfo,
): readonly LandingRow[] {
  if (
    !isBnplPayLaterFeatureEnabled() ||
    sections.length === 0 ||
    !shouldShowPayLaterWidget(widget)
  ) {
    return sections;
  }
  const firstOther = sections.findIndex(({item_type}) => !LEADING_TYPES.includes(item_type));
  const at = firstOther < 0 ? sections.length : firstOther;
  return [
    ...sections.slice(0, at),
    {item_type: PAY_LATER_VENDOR_SECTION_TYPE},
    ...sections.slice(at),
  ];
}
