import {ButtonSecondary, semanticSize, semanticSpacing} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SheetBar} from '@/components/headers/SheetBar';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {usePresence} from '@/hooks/usePresence';
import {useText} from '@/hooks/useText';

import {
  type Coordinate,
  getInstalledMapApps,
  type MapAppId,
  openInMapApp,
  openMapInBrowser,
} from './mapApps';

export type MapAppPickerHandle = {
  open: (coordinate: Coordinate) => Promise<void>;
  close: () => void;
};

const MARKS: Record<MapAppId, {name: string; color: string}> = {
  google: {name: 'map-pin', color: '#D93B30'},
  apple: {name: 'navigation', color: '#1F7AE0'},
  waze: {name: 'route', color: '#1899C4'},
};

/** Hands a place to the phone's navigation apps, and asks which one only when there are several. */
export function MapAppPicker({ref}: {ref: Ref<MapAppPickerHandle>}) {
  const text = useText();
  const insets = useSafeAreaInsets();
  const isPresent = usePresence();
  const {colors, isArabic} = useDesignSystem();
  const [choice, setChoice] = useState<{apps: MapAppId[]; coordinate: Coordinate}>();
  const close = () => setChoice(undefined);

  async function open(coordinate: Coordinate) {
    const apps = await getInstalledMapApps();
    if (!isPresent()) {
      return;
    }
    if (apps.length > 1) {
      setChoice({apps, coordinate});
    } else {
      await (apps[0] ? openInMapApp(apps[0], coordinate) : openMapInBrowser(coordinate));
    }
  }
  useImperativeHandle(ref, () => ({open, close}));

  const title = text('open_with', 'Open with');
  const names = {
    google: text('google_maps', 'Google Maps'),
    apple: text('apple_maps', 'Apple Maps'),
    waze: text('waze', 'Waze'),
  };
  return (
    <Sheet
      isOpen={Boolean(choice)}
      onClose={close}
      label={title}
      handle="over"
      handleColor={colors['overlay/s-inverse']}
      backgroundColor={colors['surface/base']}
      header={<SheetBar title={title} onClose={close} />}>
      <View
        style={[styles.apps, {paddingBottom: Math.max(insets.bottom, semanticSpacing.layout.s)}]}>
        {choice?.apps.map(app => (
          <ButtonSecondary
            key={app}
            fullWidth
            arabic={isArabic}
            label={names[app]}
            leftIcon={<Icon {...MARKS[app]} size={semanticSize.icon.m} />}
            onPress={() => {
              close();
              void openInMapApp(app, choice.coordinate);
            }}
          />
        ))}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  apps: {gap: semanticSpacing.component.xs, padding: semanticSpacing.layout.m},
});
