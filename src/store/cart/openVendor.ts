import type {VendorDetails} from '@/records/vendor';
import type {VendorSection} from '@/records/vendorLanding';
import type {RootState} from '@/store/store';

type Id = number | string | null | undefined;

const NO_SECTIONS: VendorSection[] = [];

const isSame = (held: Id, asked: Id) => Boolean(asked) && String(held) === String(asked);

/** Whether a record is this vendor's: his details may come under another id than his page has asked for. */
export const isVendors = (
  {id, vendor_id, requested_vendor_id}: Partial<VendorDetails>,
  vendorId: Id,
) => [id, vendor_id, requested_vendor_id].some(held => isSame(held, vendorId));

const keptPage = (state: RootState, vendorId: Id) =>
  state.vendorProductlist.pages[Number(vendorId)];

/** The open vendor's record, if it is this vendor's; else what a menu page beneath has kept of its own. */
export function selectVendorDetailsOf(state: RootState, vendorId: Id) {
  const {vendorDetails} = state.cart;
  return isVendors(vendorDetails, vendorId)
    ? vendorDetails
    : keptPage(state, vendorId)?.vendorDetails;
}

type PageField = 'promoLabels' | 'pay_later_widget' | 'stamps' | 'bottomDetails';

/** A field of the last details reply about this vendor, as long as it is held. */
export const selectVendorPageField = <Field extends PageField>(
  state: RootState,
  vendorId: Id,
  field: Field,
) => (isSame(state.cart.pageVendorId, vendorId) ? state.cart : keptPage(state, vendorId))?.[field];

export const selectVendorSections = ({cart}: RootState, vendorId: Id) =>
  isSame(cart.sectionsVendorId, vendorId) ? cart.sections : NO_SECTIONS;

export const getVendorMenuParams = ({cart: {menuParams}}: RootState, vendorId: Id) =>
  menuParams && isSame(menuParams.vendorId, vendorId) ? menuParams.params : null;
