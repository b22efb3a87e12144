import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {IconRow} from '@/screens/orders/shared/tracking/IconRow';

export const InfoLine = ({message}: {message?: string}) =>
  message ? (
    <SectionCard>
      <IconRow icon="information-line">
        <CustomText>{message}</CustomText>
      </IconRow>
    </SectionCard>
  ) : null;
