import {StyleSheet, View} from 'react-native';

import {LoadFailure} from '@/components/LoadStates';
import {useLoad} from '@/hooks/useLoad';
import {RowKind} from '@/records/homeRows';
import {Piece} from '@/screens/devKit/Piece';
import {LandingRowSkeleton} from '@/screens/homeSections/shared/LandingRowSkeleton';
import {LandingSkeletonLayout} from '@/screens/homeSections/shared/LandingSkeletonLayout';
import {RowItems} from '@/screens/homeSections/shared/RowItems';
import {selectLandingData} from '@/store/home/homeSlice';
import {getLandingDetailsAction} from '@/store/home/landingRequests';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {wp} from '@/utils/sizing';

export function HomeRowsSection() {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(selectLandingData);
  const load = useLoad(signal => dispatch(getLandingDetailsAction(undefined, {signal})).unwrap());
  const apps = rows.find(row => row.type === RowKind.APPS);
  return (
    <View style={styles.wholeWidth}>
      <Piece isWide name="RowItems">
        {load.status === 'failed' && <LoadFailure message={load.failure} onRetry={load.retry} />}
        {rows.map(row => (
          <RowItems key={row.id} row={row} />
        ))}
      </Piece>
      <Piece isWide name="HorizontalPlatform">
        {apps && <RowItems row={{...apps, title: 'Order from'}} />}
      </Piece>
      <Piece isWide name="LandingRowSkeleton">
        <LandingRowSkeleton />
      </Piece>
      <Piece isWide name="LandingSkeletonLayout">
        <LandingSkeletonLayout />
      </Piece>
    </View>
  );
}

const styles = StyleSheet.create({wholeWidth: {gap: wp(24), marginHorizontal: -wp(16)}});
