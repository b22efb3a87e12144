import {StyleSheet} from 'react-native';

import {useBarBottom} from '@/components/headers/barPlace';
import {Picture} from '@/components/Picture';
import {SectionCard} from '@/components/SectionCard';
import type {OrderTrackReply} from '@/records/orderTrack';
import {wp} from '@/utils/sizing';

/** Stands where the map would, for an order that no rider brings. */
export function CoverImage({dataResponse}: {dataResponse: Pick<OrderTrackReply, 'data'>}) {
  const marginTop = useBarBottom() + 4;
  return (
    <SectionCard fullFlow style={{marginTop}}>
      <Picture source={dataResponse.data.status_image} resizeMode="contain" style={styles.image} />
    </SectionCard>
  );
}

const styles = StyleSheet.create({image: {width: '100%', height: wp(220)}});
