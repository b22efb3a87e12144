import {StyleSheet} from 'react-native';

import type {Badge as BadgeRecord} from '@/records/common';
import {Badge} from '@/shop/tags/Badge';

type Props = {badge?: BadgeRecord; maxWidth: number};

/** Reaches over the upper start corner of its tile. */
export function TileBadge({badge, maxWidth}: Props) {
  return badge && <Badge {...badge} maxWidth={maxWidth} style={styles.corner} />;
}

const styles = StyleSheet.create({corner: {position: 'absolute', top: -3, start: -6}});
