import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {TitleHeader} from '@/components/headers/TitleHeader';
import {List} from '@/components/List';
import {CardBones, LoadFailure} from '@/components/LoadStates';
import {OverlayLayout} from '@/components/OverlayLayout';
import {_styles} from '@/components/theme';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {isSameId} from '@/records/shape';
import {RenderCountry} from '@/screens/account/country/RenderCountry';
import {useChooseCountry} from '@/screens/account/country/useChooseCountry';
import {hp, wp} from '@/utils/sizing';

/** Switches the country that the app serves. Saving empties the carts and starts the app anew. */
export default function ChooseCountry() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {countries, load, chosen, selectCountry, save, isSaving, canSave} = useChooseCountry();
  const last = countries.length - 1;

  return (
    <OverlayLayout
      view="KeyboardAvoidingView"
      Header={
        <View style={[styles.header, {paddingTop: insets.top}]}>
          <TitleHeader isDivider={false} titleName={text('select_region', 'Select region')} />
        </View>
      }
      Footer={
        <View style={[styles.footer, {paddingBottom: insets.bottom || wp(16)}]}>
          <ButtonV2
            disabled={!canSave && !isSaving}
            isLoading={isSaving}
            style={[styles.save, _styles.shadow1]}
            customLabel={
              <CustomText type="P1" color={colors.white}>
                {text('SaveButton', 'Save')}
              </CustomText>
            }
            onPress={save}>
            {text('SaveButton', 'Save')}
          </ButtonV2>
        </View>
      }>
      {countries.length > 0 ? (
        <List
          data={countries}
          keyExtractor={({code}) => String(code)}
          renderItem={({item, index}) => (
            <View style={[styles.card, index === 0 && styles.top, index === last && styles.bottom]}>
              <RenderCountry
                country={item}
                isChosen={isSameId(item.code, chosen?.code)}
                isLast={index === last}
                onPress={selectCountry}
              />
            </View>
          )}
          contentContainerStyle={styles.rows}
        />
      ) : (
        <View style={styles.empty}>
          {load.status === 'loading' ? (
            <CardBones />
          ) : (
            <LoadFailure message={load.failure} onRetry={load.retry} />
          )}
        </View>
      )}
    </OverlayLayout>
  );
}

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: wp(16),
    borderBottomStartRadius: 16,
    borderBottomEndRadius: 16,
    backgroundColor: colors.white,
  },
  rows: {paddingVertical: hp(24)},
  empty: {flex: 1, paddingTop: hp(16), overflow: 'hidden'},
  // Together the rows make one card.
  card: {paddingHorizontal: wp(10), backgroundColor: colors.white},
  top: {paddingTop: 10, borderTopStartRadius: 16, borderTopEndRadius: 16},
  bottom: {paddingBottom: 10, borderBottomStartRadius: 16, borderBottomEndRadius: 16},
  footer: {
    paddingTop: wp(16),
    paddingHorizontal: wp(10),
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    backgroundColor: colors.white,
  },
  save: {alignSelf: 'center', width: wp(343), height: hp(52), padding: 0, borderRadius: 50},
});
