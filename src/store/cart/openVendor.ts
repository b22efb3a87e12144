import type {VendorSection} from '@/records/vendorLanding';
import type {RootState} from '@/store/store';

type Id = number | string | null | undefined;

const NO_SECTIONS: VendorSection[] = [];

const isSame = (held: Id, asked: Id) => Boolean(asked) && String(held) === String(asked);

/** The open vendor's record, if it is this vendor's. */
export function selectVendorDetailsOf({cart: {vendorDetails}}: RootState, vendorId: Id) {
  const {id, vendor_id, requested_vendor_id} = vendorDetails;
  const isHis = [id, vendor_id, requested_vendor_id].some(held => isSame(held, vendorId));
  return isHis ? vendorDetails : undefined;
}

type PageField = 'promoLabels' | 'pay_later_widget' | 'stamps' | 'bottomDetails';

/** A field of the last details reply, if that was about this vendor. */
export const selectVendorPageField = <Field extends PageField>(
  {cart}: RootState,
  vendorId: Id,
  field: Field,
) => (isSame(cart.pageVendorId, vendorId) ? cart[field] : undefined);

export const selectVendorSections = ({cart}: RootState, vendorId: Id) =>
  isSame(cart.sectionsVendorId, vendorId) ? cart.sections : NO_SECTIONS;

export const getVendorMenuParams = ({cart: {menuParams}}: RootState, vendorId: Id) =>
  menuParams && isSame(menuParams.vendorId, vendorId) ? menuParams.params : null;
