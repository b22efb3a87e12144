import {useEffect, useRef, useState} from 'react';
import {KeyboardAvoidingView, type ScrollView, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import type {TextField} from '@/components/CustomTextInput';
import {Form} from '@/components/form/Form';
import {FocusedStatusBar} from '@/components/headers/FocusedStatusBar';
import {PageTitle} from '@/components/headers/PageTitle';
import {PageFooter} from '@/components/PageFooter';
import {colors} from '@/constants/palette';
import {dragClosesKeyboard} from '@/device/keys';
import {useGoBack} from '@/hooks/useGoBack';
import {useText} from '@/hooks/useText';
import type {AddressFieldsParams} from '@/navigation/params';
import {useAppSelector} from '@/store/hooks';
import {hp} from '@/utils/sizing';

import {AddressBar} from './form/AddressBar';
import {AddressDetails} from './form/AddressDetails';
import {AddressHeader, HEADER_HEIGHT} from './form/AddressHeader';
import {EntrancePicker} from './form/EntrancePicker';
import {useAddressForm} from './form/useAddressForm';
import {linesOf} from './shared/addressTexts';

/** Completes an address whose point was chosen on the map, or changes a saved one. */
export default function AddressFields({route}: {route: {params?: AddressFieldsParams}}) {
  const {params = {}} = route;
  const text = useText();
  const goBack = useGoBack();
  const page = useRef<ScrollView>(null);
  const first = useRef<TextField>(null);
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => scrollY.set(contentOffset.y));
  const [isAtEntrance, setAtEntrance] = useState(false);
  const {form, setForm, missing, isSaving, areSettingsIn, save} = useAddressForm(
    params,
    text('addressListHome', 'Home'),
  );
  // Late settings leave the cursor where the customer has put it.
  const hasBegun = useRef(false);
  useEffect(() => {
    if (areSettingsIn && !hasBegun.current) {
      first.current?.focus();
    }
  }, [areSettingsIn]);

  const place = useAppSelector(state => state.app.deliveryDetails);
  const {title, below} = linesOf({
    addressString:
      params.addressString ||
      params.addressObject?.custumer_address ||
      // The point of a new address is the delivery place, also when a cart opens the form.
      place?.address ||
      place?.delivery_address_shortname ||
      '',
    subAddress: params.subAddress ?? '',
  });
  const submit = () => {
    if (!save()) {
      page.current?.scrollTo({y: HEADER_HEIGHT - hp(100)});
    }
  };

  return (
    <View style={styles.screen}>
      <FocusedStatusBar barStyle="dark-content" />
      <PageTitle title={text('add_address_details', 'Add address details')} />
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <Animated.ScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          {...dragClosesKeyboard}
          scrollEventThrottle={16}
          onScroll={onScroll}>
          <AddressHeader
            currentLocation={form.currentLocation}
            addressTitle={title}
            addressSubtitle={below}
          />
          <Form needsButton onSubmit={submit}>
            <AddressDetails
              ref={first}
              form={form}
              onChange={setForm}
              missing={missing}
              onFocus={() => {
                hasBegun.current = true;
              }}
              onEntrance={() => setAtEntrance(true)}
            />
          </Form>
        </Animated.ScrollView>
        <PageFooter>
          <ButtonV2 isLoading={isSaving} onPress={submit}>
            {text('save_address', 'Save address')}
          </ButtonV2>
        </PageFooter>
      </KeyboardAvoidingView>
      <AddressBar
        scrollY={scrollY}
        title={title}
        onBackPress={goBack}
        onEditPress={params.from === 'cart' ? undefined : goBack}
      />
      {isAtEntrance && (
        <EntrancePicker
          title={text('entrance', 'Entrance')}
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
});
