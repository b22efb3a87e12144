import {StyleSheet, View, type ViewProps} from 'react-native';

import {MainHeader} from '@/screens/vendorPage/header/MainHeader';
import {FlowTypeOne, FlowTypeTwo} from '@/screens/vendorPage/menu/placeholders/VendorPlaceholders';
import {usePageVendor} from '@/shop/useVendorOf';

/** A link or a notice brings only the vendor's id. */
function useIsVendorKnown() {
  const {name_english, vendor_name, name} = usePageVendor();
  return Boolean(name_english || vendor_name || name);
}

export function ListHeader({onLayout}: Pick<ViewProps, 'onLayout'>) {
  const isKnown = useIsVendorKnown();
  return (
    <View onLayout={onLayout} style={styles.header}>
      {isKnown && <MainHeader />}
    </View>
  );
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

// The list takes a header without height for one that is scrolled past, and would let it grow out of sight.
const styles = StyleSheet.create({header: {minHeight: 1}});
