import {useRef} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {MapAppPicker, type MapAppPickerHandle} from '@/components/map/MapAppPicker';
import {MapPicture} from '@/components/map/MapPicture';
import {colors} from '@/constants/palette';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {EventDetails} from '@/records/event';
import {normalize, wp} from '@/utils/sizing';

type Props = {location: NonNullable<EventDetails['location']>; title: string};

/** Where it takes place. The picture shows the way, the button the surroundings. */
export function MapSection({location, title}: Props) {
  const text = useText();
  const go = useGo();
  const apps = useRef<MapAppPickerHandle>(null);
  const openMap = () => void apps.current?.open(location);
  return (
    <Card
      title={text('map', 'Map')}
      end={
        <ButtonV2
          size="small"
          variant="secondary"
          icon="map-pin-line"
          onPress={() => go('Events', 'EventMap', {...location, title})}>
          {text('event_open_map', 'Open')}
        </ButtonV2>
      }>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${text('event_directions', 'Get directions')}: ${location.address}`}
        onPress={openMap}
        style={styles.map}>
        <MapPicture hasPins={false} />
        <View style={styles.middle}>
          <View style={styles.pill}>
            <CustomText type="P3_MEDIUM" line={1} color={colors.white}>
              {location.address}
            </CustomText>
          </View>
          <Icon name="map-pin-line" size={wp(28)} color={colors.primary} />
        </View>
      </Pressable>
      <MapAppPicker ref={apps} />
    </Card>
  );
}

const styles = StyleSheet.create({
  map: {height: 144, borderRadius: normalize(16), overflow: 'hidden'},
  middle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(4),
  },
  pill: {
    maxWidth: '80%',
    paddingVertical: wp(4),
    paddingHorizontal: wp(12),
    borderRadius: wp(16),
    backgroundColor: colors.TextSelected,
  },
});
