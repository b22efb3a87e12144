import {usePopUpAlert} from '@/components/feedback';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {OptionGroup} from '@/records/productDetails';

/** Tells the customer that a group is full, or that it still needs a choice. */
export function useOptionAlerts({nonDismissible = false} = {}) {
  const text = useText();
  const {openAlert, closeAlert} = usePopUpAlert();

  function refuse(title: string, message: string) {
    const onPress = () => {
      haptic('notificationSuccess');
      closeAlert();
    };
    haptic('notificationError');
    openAlert({
      title,
      message,
      nonDismissible,
      buttons: [{label: text('OK'), variant: 'secondary', onPress}],
    });
  }

  return {
    alertForOptionMaxSelection: ({max_selection, english_name}: OptionGroup) =>
      refuse(
        text('title_for_200'),
        `${text('You_can_choose_maximum')} ${max_selection} ${english_name}`,
      ),
    alertForRequiredItem: () => refuse(text('title_for_200'), text('Required_item_to_be_added')),
    alertForOptionMinSelection: ({min_selection, english_name}: OptionGroup) =>
      refuse(
        english_name,
        `${text('product_choose_at_least', 'Please choose at least')} ${min_selection}`,
      ),
  };
}
