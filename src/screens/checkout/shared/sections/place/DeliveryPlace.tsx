import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {readable} from '@/i18n/addressLine';
import type {Point} from '@/records/common';
import {RouteMap} from '@/screens/checkout/shared/RouteMap';

import {useIsFarFromPhone} from './farFromPhone';
import {MapViewAndroid} from './MapViewAndroid';
import {WarningLabel} from './WarningLabel';

type Props = {
  name?: string;
  address?: string;
  /** The customer is warned when it is far from the phone. */
  point?: Point;
  showsMap?: boolean;
  /** Where it comes from: the map shows that end and the road too. */
  source?: {point: Point; logo?: string};
  onChangeAddress?: () => void;
};

/** Where something goes. */
export function DeliveryPlace({name, address, point, showsMap, source, onChangeAddress}: Props) {
  const text = useText();
  const isFar = useIsFarFromPhone(point);
  return (
    <Card>
      <WarningLabel
        showMap={showsMap && point !== undefined}
        showDistanceWarning={isFar}
        distanceWarningLabel={text(
          'checkout_address_far',
          'This address is far from where you are',
        )}>
        {point &&
          (source ? (
            <RouteMap source={source.point} destination={point} logo={source.logo} />
          ) : (
            <MapViewAndroid current={point} />
          ))}
      </WarningLabel>
      <OptionRow
        icon="map-pin"
        iconColor={colors.primary}
        title={name || text('checkout_address', 'Delivery address')}
        subtitle={readable(address)}
        end={
          onChangeAddress && (
            <ButtonV2 size="xs" variant="secondary" onPress={() => onChangeAddress()}>
              {text('checkout_change_address', 'Change')}
            </ButtonV2>
          )
        }
      />
    </Card>
  );
}
