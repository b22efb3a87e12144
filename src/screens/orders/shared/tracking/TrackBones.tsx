import {StyleSheet, View} from 'react-native';

import {Bone} from '@/components/Bone';
import {useBarBottom} from '@/components/headers/barPlace';
import {SectionCard} from '@/components/SectionCard';
import {wp} from '@/utils/sizing';

/** Where the status and the items will stand. */
export function TrackBones() {
  const paddingTop = useBarBottom() + 4;
  return (
    <View aria-busy style={{paddingTop}}>
      <SectionCard rowGap={20} style={styles.status}>
        <Bone width={wp(160)} height={wp(160)} />
        <Bone width={wp(140)} height={36} />
        <Bone width="70%" height={16} />
      </SectionCard>
      <SectionCard rowGap={12}>
        {[0, 1, 2].map(row => (
          <Bone key={row} width="100%" height={wp(66)} radius={22} />
        ))}
      </SectionCard>
    </View>
  );
}

const styles = StyleSheet.create({status: {alignItems: 'center', paddingVertical: 28}});
