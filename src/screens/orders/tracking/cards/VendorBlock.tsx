import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';
import {ContactInfoCard} from '@/screens/orders/shared/contact/ContactInfoCard';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';
import {useOpenVendor} from '@/shop/openVendor';

import {OrderProduct} from './OrderProduct';

type Props = {dataResponse: OrderTrackReply; isMovaroAI?: boolean};

/** The vendor, and what was ordered there. */
export function VendorBlock({dataResponse: {data: order, order_details}, isMovaroAI}: Props) {
  const {vendor_id, vendor_name, location, DesignType, category_id, products = []} = order_details;
  const text = useText();
  const go = useGo();
  const contact = useContact();
  const openVendor = useOpenVendor();

  function OpenVendorDetails() {
    haptic('impactMedium');
    if (order_details.isTamweenOrder) {
      go('Common', 'TAMWEEN_NAVIGATOR');
    } else if (vendor_id) {
      const event = {
        'Screen Name': 'Order Track',
        'Vendor ID': vendor_id,
        'Vendor Name': vendor_name,
        'Vendor Location': location,
        From: 'Tracking Page',
      };
      openVendor({...order_details, vendor_id}, event, {DesignType, category_id, isMovaroAI});
    }
  }
  function CallToVendor() {
    haptic('impactLight');
    void contact.call(order.vendor_phone_number ?? '');
  }

  const name = vendor_name || order.name_english;
  return (
    <TitledCard title={text('track_title', 'Your order')}>
      {name ? (
        <ContactInfoCard
          logo={order.rest_logo}
          placeholderText={name}
          title={name}
          subtitle={location}
          phone={order.vendor_phone_number}
          onCallPress={CallToVendor}
          onVendorPress={OpenVendorDetails}
        />
      ) : null}
      {products.map((product, index) => (
        <OrderProduct key={index} product={product} />
      ))}
    </TitledCard>
  );
}
