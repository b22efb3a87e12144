import {View, type ViewProps} from 'react-native';

import {OrderAgain} from '@/screens/vendorPage/menu/orderAgain/OrderAgain';
import {FlowTypeOne, FlowTypeTwo} from '@/screens/vendorPage/menu/placeholders/VendorPlaceholders';
import {usePageVendor} from '@/screens/vendorPage/shared/useVendorOf';

/** A link or a notice brings only the vendor's id. */
function useIsVendorKnown() {
  const {name_english, vendor_name, name} = usePageVendor();
  return Boolean(name_english || vendor_name || name);
}

export function ListHeader({onLayout}: Pick<ViewProps, 'onLayout'>) {
  return <View onLayout={onLayout}>{useIsVendorKnown() && <OrderAgain />}</View>;
}

/** Stands for the products, and for the vendor's card as long as that cannot be drawn. */
export function ListPlaceholder({columns}: {columns: number}) {
  const hasHeader = useIsVendorKnown();
  return columns === 1 ? (
    <FlowTypeOne hide_hero hide_page_header={hasHeader} />
  ) : (
    <FlowTypeTwo cols={columns} hide_banner hide_page_header={hasHeader} />
  );
}
