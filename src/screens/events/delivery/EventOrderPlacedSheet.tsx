import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {withNumber} from '@/i18n/bidi';
import {wp} from '@/utils/sizing';

type Props = {
  orderId: number | string;
  address?: string;
  /** When they come. */
  window?: string;
  onHome: () => void;
  onTrack: () => void;
};

/** Tells, once, that printed tickets are on their way. */
export function EventOrderPlacedSheet({orderId, address, window: when, onHome, onTrack}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(true);
  const leave = (then: () => void) => () => {
    setOpen(false);
    then();
  };
  return (
    <Sheet
      isOpen={isOpen}
      title={withNumber(`${text('order_id_in_tank_you', 'Order ID #')} `, orderId)}
      onClose={() => setOpen(false)}>
      <SheetBody>
        <View style={styles.mark}>
          <Icon name="checkbox-circle-fill" size={wp(56)} color={colors.success} />
        </View>
        <CustomText type="H4" textAlign="center">
          {when || text('Deliver_Now_schedule', 'Deliver Now')}
        </CustomText>
        {address ? (
          <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
            {address}
          </CustomText>
        ) : null}
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected}>
          {text('event_order_processing', 'Please wait, your order is currently being processed.')}
        </CustomText>
        <ButtonV2 size="medium" onPress={leave(onHome)}>
          {text('Home', 'Home')}
        </ButtonV2>
        <ButtonV2 size="medium" variant="secondary" onPress={leave(onTrack)}>
          {text('Track_Button_title_in_thank_you_page', 'Track your order')}
        </ButtonV2>
      </SheetBody>
    </Sheet>
  );
}

const styles = StyleSheet.create({mark: {alignItems: 'center'}});
