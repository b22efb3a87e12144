import {useEffect, useRef, useState} from 'react';
import {KeyboardAvoidingView, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import type {TextField} from '@/components/CustomTextInput';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {colors} from '@/constants/palette';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {AddressFieldsParams} from '@/navigation/params';
import {hp, wp} from '@/utils/sizing';

import {AddressDetails} from './form/AddressDetails';
import {AddressHeader, HEADER_HEIGHT} from './form/AddressHeader';
import {EntrancePicker} from './form/EntrancePicker';
import {useAddressForm} from './form/useAddressForm';
import {readable} from './shared/addressTexts';
import {useRedemptionScreen} from './shared/useRedemptionScreen';

/** Completes an address whose point was chosen on the map, or changes a saved one. */
export default function AddressFields({route}: {route: {params?: AddressFieldsParams}}) {
  const {params = {}} = route;
  const text = useText();
  const goBack = useGoBack();
  const {bottom} = useSafeAreaInsets();
  const page = useRef<ScrollView>(null);
  const first = useRef<TextField>(null);
  const [isAtEntrance, setAtEntrance] = useState(false);
  const {form, setForm, missing, isSaving, areSettingsIn, save} = useAddressForm(
    params,
    text('addressListHome', 'Home'),
  );
  useRedemptionScreen(params.isMyAddressModalPearlRedeemOpen);
  useEffect(() => {
    if (areSettingsIn) {
      first.current?.focus();
    }
  }, [areSettingsIn]);

  const entranceTitle = text('entrance', 'Entrance');
  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="dark-content" />
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <ScrollView ref={page} keyboardShouldPersistTaps="handled" keyboardDismissMode="on-drag">
          <AddressHeader
            currentLocation={form.currentLocation}
            onBackPress={goBack}
            onEditPress={params.from === 'cart' ? undefined : goBack}
            addressTitle={readable(params.addressString)}
            addressSubtitle={readable(params.subAddress)}
          />
          <AddressDetails
            ref={first}
            form={form}
            onChange={setForm}
            missing={missing}
            onEntrance={() => setAtEntrance(true)}
          />
        </ScrollView>
        <View style={[styles.bar, {paddingBottom: Math.max(bottom, hp(16))}]}>
          <ButtonV2
            isLoading={isSaving}
            onPress={() => {
              if (!save()) {
                page.current?.scrollTo({y: HEADER_HEIGHT - hp(40)});
              }
            }}>
            {text('save_address', 'Save address')}
          </ButtonV2>
        </View>
      </KeyboardAvoidingView>
      {isAtEntrance && (
        <EntrancePicker
          title={entranceTitle}
          entrance={form.currentLocationEntry}
          onClose={() => setAtEntrance(false)}
          onPick={currentLocationEntry => {
            setForm(last => ({...last, currentLocationEntry}));
            setAtEntrance(false);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: colors.white},
  bar: {
    paddingTop: hp(12),
    paddingHorizontal: wp(16),
    backgroundColor: colors.white,
    boxShadow: '0 -4px 16px rgba(41, 48, 65, 0.06)',
  },
});
