import {semanticCornerRadius, typography} from '@brevant/design-system';
import {type ReactNode, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {MapPicture} from '@/components/map/MapPicture';
import {useDesignSystem} from '@/components/theme';
import {TokenText} from '@/components/TokenText';
import {BG_DEFAULT} from '@/constants/palette';
import {hp} from '@/utils/sizing';

type Props = {
  showDistanceWarning?: boolean;
  showMap?: boolean;
  distanceWarningLabel: string;
  /** The map. */
  children?: ReactNode;
};

const COLOUR_WAIT_MS = 1000;
const RADIUS = semanticCornerRadius.component['2xl'];

/** The frame of a checkout's map, with a line above it when the place is far from the phone. */
export function WarningLabel({showDistanceWarning = false, showMap = false, ...props}: Props) {
  const {colors} = useDesignSystem();
  const [isColoured, setColoured] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setColoured(showDistanceWarning), COLOUR_WAIT_MS);
    return () => clearTimeout(timer);
  }, [showDistanceWarning]);

  if (!showMap && !showDistanceWarning) {
    return null;
  }
  const backgroundColor = colors[isColoured ? 'surface/brand-strong' : 'surface/base'];
  return (
    <View style={[styles.frame, {backgroundColor}]}>
      {showDistanceWarning && (
        <TokenText
          type={typography.caption.medium}
          color="text/on-brand"
          numberOfLines={1}
          isCentred
          style={styles.warning}>
          {props.distanceWarningLabel}
        </TokenText>
      )}
      {showMap && (
        <View style={[styles.map, {height: hp(showDistanceWarning ? 120 : 143)}]}>
          <View style={styles.untilLoaded}>
            <MapPicture hasPins={false} />
          </View>
          {props.children}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {borderRadius: RADIUS, overflow: 'hidden'},
  warning: {paddingVertical: 4, paddingHorizontal: 12},
  untilLoaded: {...StyleSheet.absoluteFill, opacity: 0.6},
  map: {borderRadius: RADIUS, backgroundColor: BG_DEFAULT, overflow: 'hidden'},
});
