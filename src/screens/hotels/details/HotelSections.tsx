import {Sideways} from '@brevant/design-system';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card, CARD_PADDING} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {MapPicture} from '@/components/map/MapPicture';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {Hotel} from '@/records/hotel';
import {AmanityItem} from '@/screens/hotels/rooms/AmanityItem';
import {normalize, wp} from '@/utils/sizing';

type Props = {hotel: Hotel};

export function FacilityCard({hotel: {facilities}}: Props) {
  const text = useText();
  return (
    facilities.length > 0 && (
      <Card title={text('facilities', 'Facilities')}>
        <Sideways style={styles.strip} contentContainerStyle={styles.pills}>
          {facilities.map(facility => (
            <Tag key={facility} label={facility} />
          ))}
        </Sideways>
      </Card>
    )
  );
}

/** Leads to the map, which opens on this hotel. */
export function HotelLocation({hotel}: Props) {
  const text = useText();
  const go = useGo();
  const {lat, lng} = hotel;
  if (lat === undefined || lng === undefined) {
    return null;
  }
  return (
    <Card>
      <View style={styles.map}>
        <MapPicture hasPins={false} />
        <View style={styles.onMap}>
          <ButtonV2
            size="small"
            variant="default"
            onPress={() => {
              haptic('impactLight');
              go('Common', 'HotelMapView', {selectedHotel: {...hotel, lat, lng}});
            }}>
            {text('view_on_map', 'View on map')}
          </ButtonV2>
        </View>
      </View>
    </Card>
  );
}

const FEW_LINES = 4;
const FEW_AMENITIES = 5;

export function Description({description, amenities}: Pick<Hotel, 'description' | 'amenities'>) {
  const text = useText();
  const [isWhole, setWhole] = useState(false);
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? amenities : amenities.slice(0, FEW_AMENITIES);
  const amenitiesWord = showsAll ? text('hide_all', 'Hide All') : text('show_all', 'Show All');
  return (
    <>
      {description ? (
        <Card title={text('description', 'Description')}>
          <CustomText
            type="P2"
            color={colors.TextUnselected}
            line={isWhole ? undefined : FEW_LINES}>
            {description}
          </CustomText>
          <MoreButton
            isOpen={isWhole}
            label={
              isWhole
                ? text('Show_less_in_platfrom', 'Hide All')
                : text('Show_All_in_platfrom', 'Read All')
            }
            onPress={() => setWhole(!isWhole)}
          />
        </Card>
      ) : null}
      {amenities.length > 0 && (
        <Card title={text('Amenities', 'Amenities')}>
          <View style={styles.amenities}>
            {shown.map(({name}) => (
              <AmanityItem key={name} iconName="check-line" text={name} />
            ))}
          </View>
          <MoreButton
            isOpen={showsAll}
            disabled={amenities.length <= FEW_AMENITIES}
            label={`${amenitiesWord} (${amenities.length})`}
            onPress={() => setShowsAll(!showsAll)}
          />
        </Card>
      )}
    </>
  );
}

type MoreProps = {label: string; isOpen: boolean; disabled?: boolean; onPress: () => void};

const MoreButton = ({label, isOpen, disabled, onPress}: MoreProps) => (
  <ButtonV2
    size="small"
    variant="secondary"
    aria-expanded={isOpen}
    disabled={disabled}
    onPress={() => {
      haptic('impactLight');
      onPress();
    }}>
    {label}
  </ButtonV2>
);

const styles = StyleSheet.create({
  strip: {marginHorizontal: -CARD_PADDING},
  pills: {gap: wp(8), paddingHorizontal: CARD_PADDING},
  map: {height: wp(104), borderRadius: normalize(16), overflow: 'hidden'},
  onMap: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  amenities: {flexDirection: 'row', flexWrap: 'wrap', columnGap: wp(16), rowGap: wp(10)},
});
