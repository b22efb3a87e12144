import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {Gradient} from '@/components/Gradient';
import {MapTopBar} from '@/components/map/MapTopBar';
import {WHITE} from '@/constants/palette';
import {SCREEN_HEIGHT} from '@/utils/sizing';

export const BAND_HEIGHT = (SCREEN_HEIGHT * 140) / 926;
const FADE = [WHITE, 'rgba(255, 255, 255, 0.8)', 'rgba(255, 255, 255, 0)'] as const;

type Props = {title: string; subtitle?: string | null; children?: ReactNode};

/** The map's bar, on a band that keeps the pins apart from it. */
export const MapBar = (props: Props) => (
  <>
    <Gradient colors={FADE} style={styles.band} />
    <MapTopBar {...props} />
  </>
);

const styles = StyleSheet.create({
  band: {position: 'absolute', top: 0, width: '100%', height: BAND_HEIGHT, pointerEvents: 'none'},
});
