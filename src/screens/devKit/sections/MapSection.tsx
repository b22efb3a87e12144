import {useEffect, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChipRow} from '@/components/chips/ChipRow';
import {FilterChip} from '@/components/chips/FilterChip';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {MapButton} from '@/components/map/MapButton';
import {MapTopBar} from '@/components/map/MapTopBar';
import {MovingMarker} from '@/components/map/MovingMarker';
import {colors} from '@/constants/palette';
import {AppMap, type MapCamera, MapLine, MapMarker} from '@/device/map';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

const MIDDLE = {latitude: 25.3, longitude: 51.52};
const REGION = {...MIDDLE, latitudeDelta: 0.05, longitudeDelta: 0.05};

/** Ten rows of ten. */
const PINS = Array.from({length: 100}, (_, index) => ({
  price: 10 + index,
  point: {
    latitude: MIDDLE.latitude + 0.008 * (Math.floor(index / 10) - 4.5),
    longitude: MIDDLE.longitude + 0.008 * ((index % 10) - 4.5),
  },
}));

const BLOCK = 0.003;
const BEAT_MS = 3000;

/** Drives one block on with each beat, as a car does that tells its position. */
function Car({from}: {from: (typeof PINS)[number]['point']}) {
  const [point, setPoint] = useState(from);
  useEffect(() => {
    const timer = setInterval(() => {
      const way = Math.random() < 0.5 ? BLOCK : -BLOCK;
      setPoint(({latitude, longitude}) =>
        Math.random() < 0.5
          ? {latitude: latitude + way, longitude}
          : {latitude, longitude: longitude + way},
      );
    }, BEAT_MS);
    return () => clearInterval(timer);
  }, []);
  return (
    <MovingMarker point={point} durationMs={BEAT_MS}>
      <Icon name="navigation" size={20} color={colors.primary} />
    </MovingMarker>
  );
}

export function MapSection() {
  const camera = useRef<MapCamera>(null);
  const [chosen, setChosen] = useState<number | null>(null);
  const {values, controls} = useControls({
    pins: oneOf('10', '100', '1', '0'),
    look: oneOf('Light', 'Default', 'PaleBlue', 'Retro', 'Dark'),
    kind: oneOf('standard', 'satellite'),
    cars: oneOf('0', '1', '24'),
    hasLine: true,
  });
  const pins = PINS.slice(0, Number(values.pins));
  const points = pins.map(({point}) => point);
  return (
    <Piece name="AppMap, MapTopBar, MapButton" controls={controls}>
      <View style={styles.map}>
        <AppMap camera={camera} region={REGION} look={values.look} kind={values.kind}>
          {values.hasLine && <MapLine points={points.slice(0, 10)} color={colors.primary} />}
          {PINS.slice(0, Number(values.cars)).map(({price, point}) => (
            <Car key={price} from={point} />
          ))}
          {pins.map(({price, point}) => (
            <MapMarker
              key={price}
              point={point}
              anchor={{x: 0.5, y: 1}}
              zIndex={price === chosen ? 1 : 0}
              label={`QAR ${price}`}
              onPress={() => setChosen(price)}>
              <View style={[styles.pin, price === chosen && styles.chosen]}>
                <CustomText type="P3_BOLD" color={colors.white}>
                  {price}
                </CustomText>
              </View>
            </MapMarker>
          ))}
        </AppMap>
        <MapTopBar
          title="Hotels nearby"
          subtitle="Old Harbour"
          end={<MapButton isOn iconName="navigation" label="My position" onPress={() => {}} />}>
          <ChipRow isOnMap>
            {['Offers', 'Breakfast', 'Pool'].map(label => (
              <FilterChip key={label} isFloating label={label} onPress={() => {}} />
            ))}
          </ChipRow>
        </MapTopBar>
      </View>
      <ButtonV2
        size="medium"
        variant="secondary"
        onPress={() => camera.current?.fit(points, {top: 40, bottom: 20, sides: 20})}>
        Fit
      </ButtonV2>
    </Piece>
  );
}

const styles = StyleSheet.create({
  map: {height: wp(320), borderRadius: wp(16), overflow: 'hidden'},
  pin: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: colors.primary,
  },
  chosen: {backgroundColor: colors.TextSelected},
});
