import {Card} from '@/components/Card';
import {SwitchRow} from '@/components/OptionRow';
import {useCurrencyFormatter} from '@/hooks/useCurrencyFormatter';
import {useText} from '@/hooks/useText';

import type {DeliveryOptionsState} from './useDeliveryOptions';

export function DeliveryOptions({options}: {options: DeliveryOptionsState}) {
  const text = useText();
  const {currency} = useCurrencyFormatter();
  const {offersExpress, offersContactless, surcharge} = options;
  if (!offersExpress && !offersContactless) {
    return null;
  }
  return (
    <Card>
      {offersExpress && (
        <SwitchRow
          icon="fire"
          title={text('checkout_express', 'Express delivery')}
          subtitle={
            surcharge > 0
              ? text('checkout_express_for', 'Comes first, for ### more').replace(
                  '###',
                  currency(surcharge, {cents: true}),
                )
              : text('checkout_express_free', 'Comes first, at no extra charge')
          }
          isOn={options.express_delivery}
          onToggle={options.toggleExpress}
        />
      )}
      {offersContactless && (
        <SwitchRow
          icon="home"
          title={text('checkout_contactless', 'Contactless delivery')}
          subtitle={text('checkout_contactless_about', 'The rider leaves it at your door')}
          isOn={options.isContactless === 1}
          onToggle={options.toggleContactless}
        />
      )}
    </Card>
  );
}
