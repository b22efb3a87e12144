import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {PageFooter} from '@/components/PageFooter';
import {useUnreadGuard} from '@/components/secondPress';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {formatCurrency} from '@/i18n/money';
import {wp} from '@/utils/sizing';

import type {FareDetails} from './parcelForm';
import type {Parcel} from './usePickAndDrop';

const FORWARD = isRTL() ? 'arrow-left' : 'arrow-right';

/** Asks for the price; then shows it, with the times, and leads to the checkout. */
export function Footer({parcel}: {parcel: Parcel}) {
  const text = useText();
  const {fare, filled, isContinuing, isCheckingOut} = parcel;
  useUnreadGuard(fare !== undefined);
  if (!fare) {
    return (
      <PageFooter>
        <ButtonV2
          size="medium"
          isLoading={isContinuing}
          disabled={isContinuing || !filled.hasTexts}
          onPress={parcel.handleContinue}>
          {text('ContinueButton', 'Continue')}
        </ButtonV2>
      </PageFooter>
    );
  }
  return (
    <PageFooter above={<Times fare={fare} />}>
      <ButtonV2
        size="medium"
        isLoading={isCheckingOut}
        disabled={isCheckingOut || !filled.hasTexts}
        onPress={parcel.handleCheckout}
        customLabel={<Price fare={fare} />}
      />
    </PageFooter>
  );
}

const Time = ({label, time}: {label: string; time: string}) => (
  <CustomText type="P2" color={colors.TextUnselected}>
    {label}{' '}
    <CustomText type="P2_BOLD" color={colors.TextSelected}>
      {time}
    </CustomText>
  </CustomText>
);

function Times({fare}: {fare: FareDetails}) {
  const text = useText();
  return (
    <View style={styles.times}>
      <Time label={text('pick_up_at', 'Pick up at')} time={fare.pickup_time} />
      <Icon name={FORWARD} size={wp(16)} color={colors.graphic} />
      <Time label={text('dlvry_at', 'Delivery at')} time={fare.drop_off_time} />
    </View>
  );
}

function Price({fare}: {fare: FareDetails}) {
  const text = useText();
  const code = text('crncy_PD', 'QAR');
  return (
    <View style={styles.price}>
      <CustomText type="P1_MEDIUM" color={colors.white}>
        {text('checkout_PD', 'Checkout ').trim()}
      </CustomText>
      <CustomText type="P1_BOLD" color={colors.white}>
        {formatCurrency(fare.delivery_charge, code)}
      </CustomText>
      {fare.sub_total !== null && (
        <CustomText type="P2" del color={colors.white}>
          {formatCurrency(fare.sub_total, code)}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  times: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: wp(8),
    paddingHorizontal: wp(16),
  },
  price: {flexDirection: 'row', alignItems: 'center', gap: wp(6)},
});
