import {CustomText} from '@/components/CustomText';
import {SheetHeader} from '@/components/sheet/SheetHeader';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import {selectPlaceInQuestion} from '@/store/app/appSlice';
import {useAppSelector} from '@/store/hooks';

/** Where the next orders go, or the parcel whose end is being chosen. */
export function RenderSelectedAddress({onClose}: {onClose?: () => void}) {
  const text = useText();
  const details = useAppSelector(selectPlaceInQuestion);
  const name = details?.delivery_address_shortname;
  const address = details?.AddressDetailsForEdit?.custumer_address || details?.address || name;
  return (
    <SheetHeader title={name || text('Select_Address', 'Choose an address')} onClose={onClose}>
      {address && address !== name ? (
        <CustomText type="P2" line={3} textAlign="center" color="#697284">
          {readable(address)}
        </CustomText>
      ) : null}
    </SheetHeader>
  );
}
