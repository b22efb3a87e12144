import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {ChoiceRow} from '@/components/ChoiceRow';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {SortChoice} from '@/records/menu';
import type {Id} from '@/records/shape';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {updateSelectedSortId} from '@/store/vendor/filteredProductListSlice';
import {getIDListSelSortID} from '@/store/vendor/filteredSelectors';
import {getSelectedSortType} from '@/store/vendor/menuSelectors';
import {setSortType} from '@/store/vendor/vendorProductlistSlice';
import {hp, wp} from '@/utils/sizing';

type Props = {
  items: SortChoice[];
  /** A sheet stands outside the page, and has no route to read it from. */
  vendorId: number;
  hasIDFilterEnabled?: boolean;
  onSubmit: () => void;
};

export function SortBy({items, vendorId, hasIDFilterEnabled, onSubmit}: Props) {
  const text = useText();
  const dispatch = useAppDispatch();
  const paddingBottom = Math.max(useSafeAreaInsets().bottom, hp(16));
  const current = useAppSelector(state =>
    hasIDFilterEnabled ? getIDListSelSortID(state) : getSelectedSortType(state, vendorId),
  );
  const [touched, setTouched] = useState<Id>();
  const chosen: Id | null = touched ?? current;

  function apply() {
    haptic('impactLight');
    if (chosen !== null) {
      dispatch(
        hasIDFilterEnabled
          ? updateSelectedSortId(chosen)
          : setSortType({vendor_id: vendorId, sortType: Number(chosen)}),
      );
      onSubmit();
    }
  }

  return (
    <View style={[styles.panel, {paddingBottom}]}>
      <View role="radiogroup">
        {items.map(({id, title, is_selected = false}) => {
          const isChecked = chosen === null ? is_selected : chosen === id;
          return (
            <ChoiceRow key={id} title={title} isChosen={isChecked} onPress={() => setTouched(id)} />
          );
        })}
      </View>
      <ButtonV2 onPress={apply}>{text('apply_for_filter', 'Apply')}</ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: hp(12),
    padding: wp(16),
    borderTopStartRadius: wp(24),
    borderTopEndRadius: wp(24),
    backgroundColor: colors.white,
  },
});
