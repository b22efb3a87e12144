import {useState} from 'react';
import {KeyboardAvoidingView, Pressable, ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Form} from '@/components/form/Form';
import {nationalDigits} from '@/components/form/phone/phoneNumber';
import {PickerSheet} from '@/components/form/PickerSheet';
import TopNavbar from '@/components/headers/TopNavbar';
import {Icon} from '@/components/Icon';
import {FormBones, LoadFailure} from '@/components/LoadStates';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {dragClosesKeyboard} from '@/device/keys';
import {useText} from '@/hooks/useText';
import {leftToRight} from '@/i18n/bidi';
import type {CommonParams} from '@/navigation/params';
import {localCountryName} from '@/store/app/phoneCountries';
import {hp, wp} from '@/utils/sizing';

import {FormField} from './form/FormField';
import {type ShippingForm, withCountry} from './shipping/shippingForm';
import {useShippingForm} from './shipping/useShippingForm';
import {useRedemptionScreen} from './useRedemptionScreen';

/** Adds or changes an address that parcels go to. */
export default function NewAddress({route}: {route: {params?: CommonParams['NewAddress']}}) {
  const {params = {}} = route;
  const text = useText();
  const {form, setForm, countries, country, missing, isSaving, save} = useShippingForm(params);
  const [isPicking, setPicking] = useState(false);
  useRedemptionScreen(params.isMyAddressModalPearlRedeemOpen);

  const field = (name: keyof ShippingForm, label: string) => ({
    label,
    value: String(form[name] ?? ''),
    onChangeText: (value: string) => setForm(last => ({...last, [name]: value})),
    error: missing.includes(name) ? text('please_fill_in', 'Please fill this in') : undefined,
  });
  const header = (
    <TopNavbar
      isBackEnabled
      title={
        params.addressObject
          ? text('edit_address', 'Edit address')
          : text('Add_New_in_Addresslist', 'Add new address')
      }
    />
  );
  // No address can be saved without its country.
  if (!countries.reply) {
    return (
      <View style={styles.page}>
        {header}
        {countries.status === 'failed' ? (
          <LoadFailure message={countries.failure} onRetry={countries.retry} />
        ) : (
          <FormBones />
        )}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      {header}
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <Form needsButton onSubmit={save}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            {...dragClosesKeyboard}
            contentContainerStyle={styles.form}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={text('shipping_country', 'Country')}
              onPress={() => setPicking(true)}>
              <View style={styles.untouchable}>
                <FormField
                  {...field('country_code_for_address', text('shipping_country', 'Country'))}
                  value={country ? localCountryName(country.english_name) : ''}
                  editable={false}
                  placeholder={text('choose_country', 'Choose a country')}
                  trail={<Icon name="arrow-down-s-line" size={20} color={colors.TextUnselected} />}
                />
              </View>
            </Pressable>
            <FormField {...field('state', text('shipping_state', 'City'))} />
            <FormField
              {...field('address', text('shipping_address', 'Street and building'))}
              autoComplete="street-address"
            />
            <FormField
              {...field('address_option', text('shipping_option', 'Flat, floor, company'))}
            />
            <FormField
              {...field('postal_code', text('shipping_postal_code', 'Postal code'))}
              autoComplete="postal-code"
            />
            <FormField
              {...field('contact_name', text('shipping_name', 'Who receives the parcel?'))}
              autoComplete="name"
            />
            <FormField
              {...field('mobile_number', text('contact_phone', 'Phone'))}
              onChangeText={typed =>
                setForm(last => ({
                  ...last,
                  mobile_number: nationalDigits(typed, last.mobile_code),
                }))
              }
              keyboardType="phone-pad"
              lead={
                form.mobile_code ? (
                  <CustomText type="P1_MEDIUM" color={colors.TextUnselected}>
                    {leftToRight(`+${form.mobile_code}`)}
                  </CustomText>
                ) : null
              }
            />
          </ScrollView>
        </Form>
        <PageFooter>
          <ButtonV2 isLoading={isSaving} onPress={save}>
            {text('save_address', 'Save address')}
          </ButtonV2>
        </PageFooter>
      </KeyboardAvoidingView>
      <PickerSheet
        isOpen={isPicking}
        title={text('shipping_country', 'Country')}
        options={countries.reply.map(offered => ({
          key: offered.code,
          label: localCountryName(offered.english_name),
          detail: leftToRight(offered.country_mobile_code ?? ''),
          offered,
        }))}
        chosenKey={form.country_code_for_address}
        onPick={({offered}) => {
          setForm(last => withCountry(last, offered));
          setPicking(false);
        }}
        onClose={() => setPicking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: colors.white},
  form: {gap: hp(18), padding: wp(16)},
  untouchable: {pointerEvents: 'none'},
});
