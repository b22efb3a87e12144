import type {ReactNode, RefObject} from 'react';
import {StyleSheet, View} from 'react-native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {colors, WHITE} from '@/constants/palette';
import {AppMap, type MapCamera, type Region} from '@/device/map';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {wp} from '@/utils/sizing';

import {MapPanel, type MapPanelProps, PANEL_HEIGHT, PANEL_RADIUS} from './MapPanel';
import {MapPin} from './MapPin';

type Props = MapPanelProps & {
  camera: RefObject<MapCamera | null>;
  region: Region;
  onSettled: (region: Region) => void;
  onSelect: (vendor: Vendor, index: number) => void;
  /** The selected pin is pressed once more. */
  onOpen: (vendor: Vendor, position: number) => void;
  /** The customer moves the map, or goes to a pin. */
  onMove: () => void;
  onRecenter: () => void;
  /** What floats over the top of the map. */
  children: ReactNode;
};

/** What both maps look like: pins above, the same vendors as a list below. */
export function VendorsMap(props: Props) {
  const {camera, region, onSettled, onSelect, onOpen, onMove, onRecenter, children, ...panel} =
    props;
  const text = useText();
  return (
    <View style={styles.page}>
      <View style={styles.map} testID="vendors_map">
        <AppMap
          camera={camera}
          region={region}
          look="Light"
          gestures="flat"
          onMove={onMove}
          onSettled={onSettled}>
          {panel.vendors.map((vendor, index) => {
            const isSelected = vendor.id === panel.selectedId;
            return (
              <MapPin
                key={vendor.id}
                vendor={vendor}
                isSelected={isSelected}
                onPress={() => {
                  onMove();
                  return isSelected ? onOpen(vendor, index + 1) : onSelect(vendor, index);
                }}
              />
            );
          })}
        </AppMap>
      </View>
      {children}
      <CircleButtonV2
        iconName="navigation"
        accessibilityLabel={text('map_recenter', 'Show my position')}
        blur
        shadow
        onPress={onRecenter}
        style={styles.recenter}
      />
      <MapPanel {...panel} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: WHITE},
  // The grey shows until the streets have come.
  map: {flex: 1, marginBottom: -PANEL_RADIUS, backgroundColor: colors.background},
  recenter: {
    position: 'absolute',
    end: wp(16),
    bottom: PANEL_HEIGHT + wp(15),
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
