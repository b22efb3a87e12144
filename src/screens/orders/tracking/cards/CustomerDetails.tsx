import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import type {OrderTrackReply} from '@/records/orderTrack';
import {IconRow} from '@/screens/orders/shared/tracking/IconRow';

/** The delivery address. */
export function CustomerDetails({dataResponse}: {dataResponse: OrderTrackReply}) {
  const text = useText();
  const address = dataResponse.Customer_details;
  return address ? (
    <SectionCard>
      <IconRow icon="home">
        <CustomText type="P3" color={colors.TextUnselected}>
          {text('home', 'Home')}
        </CustomText>
        <CustomText type="P1_BOLD">{address.location_name}</CustomText>
        <CustomText line={1} color={colors.TextUnselected}>
          {readable(address.custumer_address)}
        </CustomText>
      </IconRow>
    </SectionCard>
  ) : null;
}
