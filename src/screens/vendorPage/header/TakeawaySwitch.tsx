import {Segment, Segments} from '@/components/Segments';
import {useText} from '@/hooks/useText';
import {useIsTakeawaySelected} from '@/shop/useVendorOf';

import {useSelectTakeAway} from './useSelectTakeAway';

export function TakeawaySwitch({vendorId}: {vendorId: number}) {
  const text = useText();
  const isTakeaway = useIsTakeawaySelected(vendorId);
  const selectTakeAway = useSelectTakeAway(vendorId);
  const segments = [
    {value: false, icon: 'e-bike', label: text('vendor_delivery', 'Delivery')},
    {value: true, icon: 'shopping-bag', label: text('vendor_takeaway', 'Takeaway')},
  ];
  return (
    <Segments>
      {segments.map(({value, ...segment}) => (
        <Segment
          key={segment.icon}
          {...segment}
          isSelected={value === isTakeaway}
          // Choosing delivery again must not offer to clear another vendor's cart.
          onPress={() => value !== isTakeaway && selectTakeAway(value)}
        />
      ))}
    </Segments>
  );
}
