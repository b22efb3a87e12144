import {Spinner} from '@brevant/design-system';

import {OptionRow} from '@/components/OptionRow';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {dayText} from '@/i18n/days';

import {WHOLE_DAY} from './DayPickers';
import {DeliveryTime} from './DeliveryTime';
import {TimeSheet} from './TimeSheet';
import type {Schedule} from './useDeliveryTime';

type Props = {schedule: Schedule; eta?: string; isTakeaway?: boolean};

export function DeliveryTimeSection({schedule, eta, isTakeaway = false}: Props) {
  const text = useText();
  const {isScheduleOrder, isForced, SetScheduleOrder, openSheet} = schedule;
  if (!schedule.isOffered) {
    return null;
  }
  return (
    <>
      <DeliveryTime
        title={
          isTakeaway
            ? text('checkout_pickup_time', 'Pickup time')
            : text('checkout_delivery_time', 'Delivery time')
        }
        deliverNowLabel={text('checkout_time_now', 'Now')}
        deliverNowSubtitle={eta || text('checkout_time_soonest', 'As soon as possible')}
        deliverLaterLabel={text('checkout_time_later', 'Schedule')}
        deliverLaterSubtitle={
          isForced
            ? text('checkout_time_only_later', 'This order can only be scheduled')
            : text('checkout_time_pick', 'Pick a day and time')
        }
        isScheduleOrder={isScheduleOrder}
        showDeliverNow={!isForced}
        onDeliverNowPress={() => isScheduleOrder && SetScheduleOrder()}
        onDeliverLaterPress={isScheduleOrder ? openSheet : SetScheduleOrder}>
        {isScheduleOrder && <SlotRow schedule={schedule} />}
      </DeliveryTime>
      <TimeSheet
        isOpen={schedule.scheduleActionSheetActive}
        days={schedule.days}
        isCalendar={schedule.isCalendar}
        chosen={schedule.chosen}
        onChoose={schedule.setScheduleDate}
        onClose={schedule.closeSheet}
      />
    </>
  );
}

function SlotRow({schedule: {chosen, days, isLoading, openSheet}}: {schedule: Schedule}) {
  const text = useText();
  const hasNone = days.length === 0;
  const hint =
    hasNone && !isLoading
      ? text('checkout_time_none', 'No times are available. Tap to try again.')
      : undefined;
  return (
    <OptionRow
      icon="calendar"
      iconColor={colors.primary}
      title={chosen ? dayText(chosen.date, WHOLE_DAY) : text('Choose_Delivery_Time')}
      subtitle={chosen?.time ?? hint}
      end={hasNone && isLoading && <Spinner size={20} color={colors.primary} />}
      onPress={openSheet}
    />
  );
}
