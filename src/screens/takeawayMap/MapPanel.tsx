import type {ReactNode, Ref} from 'react';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {List} from '@/components/List';
import type {ListRef} from '@/components/list/types';
import {LoadFailure} from '@/components/LoadStates';
import {shadows} from '@/components/theme/shadows';
import {colors, PRIMARY, WHITE} from '@/constants/palette';
import type {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import type {Vendor} from '@/records/vendor';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

export const PANEL_HEIGHT = (SCREEN_HEIGHT * 363) / 926;
export const PANEL_RADIUS = wp(28);

export type MapPanelProps = {
  list: Ref<ListRef>;
  vendors: Vendor[];
  selectedId?: number;
  load: Omit<ReturnType<typeof useLoad>, 'reply'>;
  emptyText: string;
  renderRow: (vendor: Vendor, position: number) => ReactNode;
};

/** The vendors of a map as a list. Those of the last answer stay while the next loads, or fails. */
export function MapPanel({list, vendors, selectedId, load, emptyText, renderRow}: MapPanelProps) {
  const text = useText();
  const {bottom} = useSafeAreaInsets();
  const hasVendors = vendors.length > 0;
  const hasFailed = load.status === 'failed';
  return (
    <View style={styles.panel} aria-busy={load.status === 'loading'}>
      {hasFailed && hasVendors && (
        <View style={styles.failure}>
          <CustomText type="P3" line={2} style={styles.fill}>
            {load.failure || text('something_went_wrong', 'Something went wrong')}
          </CustomText>
          <ButtonV2 size="small" onPress={load.retry}>
            {text('retry', 'Try again')}
          </ButtonV2>
        </View>
      )}
      {hasFailed && !hasVendors && <LoadFailure message={load.failure} onRetry={load.retry} />}
      {load.status === 'ready' && !hasVendors && (
        <View style={styles.empty}>
          <Icon name="map-pin" size={wp(40)} color={PRIMARY} />
          <CustomText type="P2_MEDIUM" color={colors.TextUnselected} textAlign="center">
            {emptyText}
          </CustomText>
        </View>
      )}
      {hasVendors && (
        <List
          ref={list}
          testID="map_vendors"
          data={vendors}
          keyExtractor={({id}) => String(id)}
          renderItem={({item, index}) => (
            <View style={[styles.row, item.id === selectedId && styles.selected]}>
              {renderRow(item, index + 1)}
            </View>
          )}
          estimatedItemSize={wp(88)}
          gap={wp(14)}
          contentContainerStyle={{paddingHorizontal: wp(4), paddingBottom: bottom + wp(16)}}
        />
      )}
      {load.status === 'loading' && (
        <View style={styles.loading}>
          <ActivityIndicator color={PRIMARY} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: PANEL_HEIGHT,
    paddingTop: wp(16),
    borderTopStartRadius: PANEL_RADIUS,
    borderTopEndRadius: PANEL_RADIUS,
    backgroundColor: WHITE,
    ...shadows.footer,
  },
  row: {borderWidth: 1.5, borderColor: 'transparent', borderRadius: wp(18)},
  selected: {borderColor: PRIMARY},
  fill: {flex: 1},
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: wp(12),
    paddingHorizontal: wp(16),
    paddingBottom: wp(10),
  },
  empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: wp(12), padding: wp(32)},
  loading: {
    position: 'absolute',
    top: wp(8),
    alignSelf: 'center',
    padding: wp(6),
    borderRadius: wp(20),
    backgroundColor: WHITE,
    pointerEvents: 'none',
  },
});
