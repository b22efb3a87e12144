import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {SectionCard} from '@/components/SectionCard';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {OrderTrackReply} from '@/records/orderTrack';

import {IconRow} from './IconRow';

const DHL = {name: 'DHL', color: '#B3000C', backgroundColor: '#FFD84D'};
const ARAMEX = {name: 'Aramex', color: colors.white, backgroundColor: '#D9291C'};

/** The courier that has a shipped order. */
export function GccOutForDelivery({dataResponse}: {dataResponse: Pick<OrderTrackReply, 'data'>}) {
  const text = useText();
  const {name, color, backgroundColor} = dataResponse.data.shipment_provider === 0 ? DHL : ARAMEX;
  return (
    <SectionCard style={styles.row}>
      <View style={styles.courier}>
        <IconRow icon="earth">
          <CustomText type="P1_BOLD">{text('Order_in_transit')}</CustomText>
          <View style={[styles.sign, {backgroundColor}]}>
            <CustomText type="P4_BOLD" color={color}>
              {name}
            </CustomText>
          </View>
        </IconRow>
      </View>
      {/* The back end names no page of the courier yet, so this leads nowhere. */}
      <View style={styles.track}>
        <CustomText type="P2_MEDIUM" color={colors.TextUnselected}>
          {text('track_shipment', 'Track')}
        </CustomText>
      </View>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  courier: {flex: 1},
  sign: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: 18,
    paddingHorizontal: 8,
    borderRadius: 4,
  },
  track: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    backgroundColor: colors.background,
  },
});
