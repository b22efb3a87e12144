import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {ErrandTrack} from '@/records/errand';
import {ContactInfoCard} from '@/screens/orders/shared/contact/ContactInfoCard';
import {isWithDriver} from '@/screens/orders/shared/status/trackState';
import {TitledCard} from '@/screens/orders/shared/tracking/TitledCard';

type Props = {
  dataResponse: ErrandTrack;
  /** While the rider has the errand and cannot be called. */
  contactUs: () => void;
};

/** Who brings the errand. Empty texts say that nobody does. */
export function DriverInfo({dataResponse: {data: errand, call_driver}, contactUs}: Props) {
  const {driver_name, driver_mobile_number, driver_image, phone_numbers = ''} = errand;
  const text = useText();
  const contact = useContact();
  if (driver_name === '' || driver_mobile_number === '') {
    return null;
  }
  const isOnTheWay = isWithDriver(errand);
  const mayCall = call_driver && driver_mobile_number !== undefined;
  function call() {
    haptic('impactLight');
    void contact.call(driver_mobile_number ?? '');
  }
  return (
    <TitledCard title={text('your_driver', 'Your Driver')}>
      <ContactInfoCard
        logo={driver_image}
        placeholderText={driver_name}
        title={driver_name ?? text('Rider_Info_in_track', 'We are looking for a rider')}
        subtitle={isOnTheWay && call_driver ? leftToRight(phone_numbers) : ''}
        phone={isOnTheWay}
        onCallPress={mayCall ? call : contactUs}
      />
    </TitledCard>
  );
}
