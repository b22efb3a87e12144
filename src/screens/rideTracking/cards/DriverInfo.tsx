import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CustomText} from '@/components/CustomText';
import {FormInputs} from '@/components/form/FormInputs';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {useContact} from '@/hooks/useContact';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import {inOrder, RIGHT_TO_LEFT_MARK} from '@/i18n/bidi';
import {formatRating} from '@/i18n/measures';
import type {Trip} from '@/records/ride';
import AnalyticService from '@/services/analytics/AnalyticService';
import {wp} from '@/utils/sizing';

import {DriverPhoto} from './DriverPhoto';
import {TripCard} from './TripCard';

export type Driver = NonNullable<Trip['driver']>;

const SCREEN = {screen_name: 'ride_tracking'};

/** Who drives, and how to reach them. */
export function DriverInfo({
  ui,
  imageUrl,
  displayName,
  name = '',
  rating,
  phone,
  pickUpNotes,
}: Partial<Driver>) {
  const text = useText();
  const go = useGo();
  const contact = useContact();
  const number = phone?.isEnabled ? phone.number : undefined;

  const callTheDriver = (called: string) => {
    haptic('impactLight');
    AnalyticService.recordEvent('go_user_call_driver', null, SCREEN);
    void contact.call(called);
  };
  const handleNavigateChat = () => {
    haptic('impactLight');
    AnalyticService.recordEvent('go_start_chat_with_driver', null, SCREEN);
    go('RIDE_NAVIGATOR', 'RIDE_CHAT_WITH_DRIVER');
  };
  return (
    <TripCard title={ui?.title ?? text('ride_driver', "Driver's Details")}>
      <View style={styles.row}>
        <DriverPhoto source={imageUrl} size={wp(48)} />
        <View style={styles.texts}>
          <CustomText type="P2_MEDIUM" line={1} color={colors.TextSelected}>
            {displayName || name}
          </CustomText>
          <View style={styles.rating}>
            {rating ? <FormInputs.Rating value={1} length={1} size={10} /> : null}
            <CustomText type="P3" line={1} color={colors.TextUnselected}>
              {isRTL() && RIGHT_TO_LEFT_MARK}
              {[rating ? formatRating(rating) : '', number ? inOrder(number) : '']
                .filter(Boolean)
                .join(' - ')}
            </CustomText>
          </View>
        </View>
        {number ? (
          <CircleButtonV2
            iconName="ri-phone-line"
            accessibilityLabel={text('call_driver', 'Call the driver')}
            onPress={() => callTheDriver(number)}
          />
        ) : null}
      </View>
      {pickUpNotes?.isEnabled ? (
        <ButtonV2
          size="small"
          variant="secondary"
          icon="ri-chat-3-line"
          onPress={handleNavigateChat}>
          {pickUpNotes.title || text('pickup_notes', 'Any pickup notes?')}
        </ButtonV2>
      ) : null}
    </TripCard>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  texts: {flex: 1, gap: 2},
  rating: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
