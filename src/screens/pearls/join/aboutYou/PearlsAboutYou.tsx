import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useDialCodes} from '@/components/form/useDialCodes';
import {useText} from '@/hooks/useText';
import {ButtonDock, dockButton} from '@/screens/pearls/join/form/ButtonDock';
import {ChipPillGroupInner} from '@/screens/pearls/join/form/ChipPill';
import {PearlAlert} from '@/screens/pearls/join/form/PearlAlert';
import {SectionHeader} from '@/screens/pearls/join/form/SectionHeader';
import {AboutYouSkeleton} from '@/screens/pearls/join/form/skeletons';
import {StepFrame} from '@/screens/pearls/join/form/StepFrame';
import {UnderlinedSelect} from '@/screens/pearls/join/form/UnderlinedSelect';
import {useViewEvent} from '@/screens/pearls/join/useViewEvent';
import {getMobileCountryCodeListAction} from '@/store/app/appRequests';
import {useAppDispatch} from '@/store/hooks';
import type {Nationality} from '@/store/profile/profileSlice';
import {hp, wp} from '@/utils/sizing';

import {useAboutYouTexts, useGenderOptions} from './aboutYouTexts';
import {CitizenshipPicker} from './CitizenshipPicker';
import {DobDateSheet, type DobDateSheetHandle, formatDisplayDate} from './DobDateSheet';
import {useAboutYou} from './useAboutYou';

/** The first step of the joining form. It saves to the profile. */
export default function PearlsAboutYou() {
  const text = useText();
  const dispatch = useAppDispatch();
  const countries = useDialCodes();
  const genders = useGenderOptions();
  const {form, change, errors, ...step} = useAboutYou();
  const texts = useAboutYouTexts(errors);
  const dateSheet = useRef<DobDateSheetHandle>(null);
  const [isPickerOpen, setPickerOpen] = useState(false);
  useViewEvent('loyalty_about_you_viewed');

  if (step.isLoading) {
    return <AboutYouSkeleton />;
  }
  const openPicker = () => {
    if (countries.length === 0) {
      void dispatch(getMobileCountryCodeListAction());
    }
    setPickerOpen(true);
  };
  const countrySeclection = (selected_nationality: Nationality) => {
    change({selected_nationality});
    setPickerOpen(false);
  };
  const dateName = text('date_of_birth', 'Date of birth');
  const countryName = text('citizenship', 'Citizenship');
  const country = form.selected_nationality?.country_name;

  return (
    <StepFrame step={1} closeEvent="loyalty_about_you_close_click">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <SectionHeader title={texts.title} subtitle={texts.subtitle} />
        <View style={styles.form}>
          <ChipPillGroupInner
            options={genders}
            value={form.selected_gender_value}
            onChange={selected_gender_value => change({selected_gender_value})}
          />
          <UnderlinedSelect
            label={dateName}
            value={form.selected_dob ? formatDisplayDate(form.selected_dob) : ''}
            placeHolder={form.selected_dob ? dateName : ''}
            helperText={texts.dateHint}
            error={errors.dateOfBirth}
            onPress={() => dateSheet.current?.open()}
          />
          <UnderlinedSelect
            label={countryName}
            value={country}
            placeHolder={country ? countryName : ''}
            error={errors.nationality}
            onPress={openPicker}
          />
        </View>
      </ScrollView>
      <ButtonDock>
        <ButtonV2
          variant="surface_secondary"
          isLoading={step.isSaving}
          onPress={step.handleNext}
          style={dockButton.pill}
          labelStyle={dockButton.label}>
          {text('next', 'Next')}
        </ButtonV2>
      </ButtonDock>
      <CitizenshipPicker
        isOpen={isPickerOpen}
        countries={countries}
        chosenId={form.selected_nationality?.id}
        onPick={countrySeclection}
        onClose={() => setPickerOpen(false)}
      />
      <DobDateSheet
        ref={dateSheet}
        value={form.selected_dob}
        onConfirm={selected_dob => change({selected_dob})}
      />
      <PearlAlert
        visible={step.isAlertShown}
        message={texts.alert}
        setVisible={step.setAlertShown}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  content: {gap: hp(24), paddingTop: hp(16), paddingBottom: hp(140), paddingHorizontal: wp(16)},
  form: {gap: hp(20), marginTop: hp(8)},
});
