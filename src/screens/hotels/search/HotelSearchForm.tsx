import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {colors} from '@/constants/palette';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {hp, normalize, wp} from '@/utils/sizing';

import {AddPassengerBtn} from './AddPassengerBtn';
import type {FormPlace} from './formPlace';
import {SearchDateBtn} from './SearchDateBtn';
import {SearchLocationBtn} from './SearchLocationBtn';
import {useStartSearch} from './useStartSearch';

type Props = FormPlace & {
  /** The destination stays as it is. */
  disableLocationSearch?: boolean;
  /** Instead of starting a search. */
  onSearchAllPressed?: () => void;
};

/** Where, when, and who: also a part of other pages. */
export function HotelSearchForm({
  disableLocationSearch = false,
  onSearchAllPressed,
  ...place
}: Props) {
  const text = useText();
  const {search} = useStartSearch();
  return (
    <View style={styles.form}>
      <SearchLocationBtn {...place} disabled={disableLocationSearch} />
      <SearchDateBtn {...place} />
      <AddPassengerBtn {...place} />
      <ButtonV2
        onPress={() => {
          haptic('impactLight');
          if (onSearchAllPressed) {
            onSearchAllPressed();
          } else {
            search(place);
          }
        }}
        style={styles.button}>
        {text('search', 'Search')}
      </ButtonV2>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {
    gap: hp(12),
    padding: wp(16),
    borderRadius: normalize(24),
    backgroundColor: colors.white,
  },
  button: {minHeight: wp(56)},
});
