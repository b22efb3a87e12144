import {primitiveSize, semanticCornerRadius, semanticSpacing} from '@brevant/design-system';
import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useDesignSystem} from '@/components/theme/useDesignSystem';

import {ROW_HEIGHT, RowGap} from './EntryRow';

const {component, layout, section} = semanticSpacing;
const TILE = semanticCornerRadius.container.l;

export function ViewSavedListSkeleton() {
  const color = useDesignSystem().colors['surface/secondary'];
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Bone width={primitiveSize[80]} height={primitiveSize[80]} radius={TILE} color={color} />
        <View style={styles.bars}>
          <Bone width="62%" height={28} radius={8} color={color} />
          <Bone width="20%" height={12} color={color} />
        </View>
      </View>
      {[0, 1, 2, 3].map(place => (
        <View key={place}>
          {place > 0 && <RowGap />}
          <View style={styles.row}>
            <Bone width={ROW_HEIGHT} height={ROW_HEIGHT} radius={TILE} color={color} />
            <View style={[styles.page, styles.bars]}>
              <Bone width="78%" height={16} radius={6} color={color} />
              <Bone width="92%" height={12} color={color} />
              <Bone width="36%" height={14} radius={6} color={color} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden'},
  header: {gap: section['2xl'], padding: layout.m, paddingTop: layout.xs},
  bars: {gap: component.xs},
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: component.s,
    paddingHorizontal: layout.m,
  },
});
