import {useNavigation} from '@react-navigation/native';

import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {useGo} from '@/hooks/useGo';
import {useText} from '@/hooks/useText';
import type {CommonParams} from '@/navigation/params';

import {useOPSettings} from './useOPSettings';

/** Leads from a vendor's search to his shopping lists, or to the notepad where those are off. */
export function VendorListButton({vendorId, cpc_id}: CommonParams['GROCERY_SHOPPING_LIST']) {
  const text = useText();
  const go = useGo();
  const navigation = useNavigation();
  const {isEnabled} = useOPSettings();
  return (
    <CircleButtonV2
      variant="secondary"
      iconName="list-check"
      accessibilityLabel={text('shopping_list', 'Shopping list')}
      onPress={() =>
        isEnabled
          ? navigation.navigate('shopping_list', {vendorId, entry_point: 'vendor_search'})
          : go('Common', 'GROCERY_SHOPPING_LIST', {vendorId, cpc_id})
      }
    />
  );
}
