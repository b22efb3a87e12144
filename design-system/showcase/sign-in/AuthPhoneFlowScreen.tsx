/*
 * Lays out the phone step of a sign-in inside a sheet page: texts, the number field, the submit
 * row, a toast for the result and a second sheet for choosing the country. The entry's state and
 * checks come from usePhoneEntry, and the screen maps them to texts and props. A picked country
 * goes to the entry first, then the picker closes and its onClose hands the focus back to the
 * number field. A successful request ends in the same onClose as the button for later.
 */
import {useRef} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {FixedText} from '../../components/base/FixedText';
import {textStyle} from '../../components/base/sides';
import {ButtonPrimary} from '../../components/button/ButtonPrimary';
import {ButtonSecondary} from '../../components/button/ButtonSecondary';
import type {FieldHandle} from '../../components/input/fieldHandle';
import {PhoneInput} from '../../components/input/PhoneInput';
import {NavBarMinimal} from '../../components/nav-bar/NavBarMinimal';
import {Toast} from '../../components/toast/Toast';
import type {ColorTable} from '../../tokens/colors';
import {semanticSize} from '../../tokens/size';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {SheetPage} from '../sheets/SheetPage';
import {StackedSheet, type StackedSheetHandle} from '../sheets/StackedSheet';
import {copy, resolveCopy} from './copy';
import {CountryCodeScreen} from './CountryCodeScreen';
import {CountryFlagImage} from './CountryFlagImage';
import {useKeyboardInset} from './useKeyboardInset';
import {usePhoneEntry} from './usePhoneEntry';

type AuthPhoneFlowScreenProps = {
  c: ColorTable;
  /**
   * Chooses the language of texts, fonts and country names together.
   */
  arabic: boolean;
  /**
   * Called at once by the button for later, and 1100 ms after a request has succeeded.
   */
  onClose: () => void;
  /** The number takes the focus whenever this turns true. */
  opened: boolean;
};

/** The first step of a sign-in: a phone number that a code is sent to. */
export function AuthPhoneFlowScreen({c, arabic, onClose, opened}: AuthPhoneFlowScreenProps) {
  const {bottom} = useSafeAreaInsets();
  // This and the safe area overlap at the lower edge, so the bottom row takes the larger instead
  // of the sum: a keyboard of 300 over a safe area of 34 gives a margin of 300, and 34 once the
  // keyboard is hidden.
  const keyboardInset = useKeyboardInset();
  // Focused by SheetPage when the sheet has opened, and again whenever the picker closes, even if
  // no country was picked.
  const phoneInput = useRef<FieldHandle>(null);
  const picker = useRef<StackedSheetHandle>(null);

  // Needs `opened` to drop a request that is still running when the sheet closes.
  const entry = usePhoneEntry(opened, onClose);
  // A retry sent while the error toast shows leaves that toast up until the new result replaces
  // it, so submitting and result can both be set.
  const {country, inputError, submitting, result} = entry;

  // Indexes both the copy and the typography, which keeps a text and its font in the same
  // language.
  const locale = arabic ? 'ar' : 'en';
  const texts = resolveCopy(copy.authPhone, locale);
  const alignment = textStyle(arabic);

  // The title asks for a phone number for Qatar and for a WhatsApp number for any other country.
  // The picker leaves the page's scale to the sheet below it, and is not dragged by its content
  // because that is a scrolling list.
  return (
    <SheetPage c={c} opened={opened} field={phoneInput}>
      <NavBarMinimal
        arabic={arabic}
        trailing={
          <ButtonSecondary size="md" label={texts.later} arabic={arabic} onPress={onClose} />
        }
      />
      <View style={styles.content}>
        <View style={styles.main}>
          <View style={styles.texts}>
            <FixedText
              accessibilityRole="header"
              style={[typography.title.page[locale], alignment, {color: c['text/base']}]}>
              {country.iso2 === 'QA' ? texts.title : texts.titleWhatsApp}
            </FixedText>
            <FixedText
              style={[typography.bodyM.regular[locale], alignment, {color: c['text/base']}]}>
              {texts.subtitle}
            </FixedText>
          </View>
          <PhoneInput
            ref={phoneInput}
            value={entry.phone}
            onChangeText={entry.changePhone}
            onFocus={entry.clearError}
            error={inputError !== undefined}
            errorMessage={
              inputError && (inputError === 'empty' ? texts.errorEmpty : texts.errorInvalid)
            }
            disabled={submitting}
            arabic={arabic}
            digitCount={country.phoneDigits}
            countryCode={country.dialCode}
            countryFlag={<CountryFlagImage source={country.flag} size={semanticSize.component.s} />}
            countryAccessibilityLabel={arabic ? country.nameAr : country.nameEn}
            onCountryPress={() => picker.current?.present()}
          />
        </View>
        <View style={[styles.bottomRow, {marginBottom: Math.max(keyboardInset, bottom)}]}>
          <FixedText
            style={[
              typography.caption.regular[locale],
              alignment,
              styles.legal,
              {color: c['text/secondary']},
            ]}>
            {texts.legalPrefix}
            <Text style={[typography.special.inlineLinkS[locale], {color: c['text/inline-link']}]}>
              {texts.legalLink}
            </Text>
          </FixedText>
          <ButtonPrimary
            type="hero"
            label={texts.getCode}
            loading={submitting}
            arabic={arabic}
            onPress={entry.submit}
          />
        </View>
      </View>
      {result && (
        <Toast
          type={result === 'error' ? 'negative' : 'positive'}
          title={result === 'error' ? texts.submitFailed : texts.codeSent}
          arabic={arabic}
          style={styles.toast}
        />
      )}
      <StackedSheet
        ref={picker}
        c={c}
        linkToRootScale={false}
        enableContentPanningGesture={false}
        onClose={() => phoneInput.current?.focus()}>
        {(closePicker, pickerOpened) => (
          <CountryCodeScreen
            c={c}
            arabic={arabic}
            onSelect={selected => {
              // Also empties the number, since its length depends on the country. The field that
              // gets the focus after closing is therefore blank.
              entry.selectCountry(selected);
              closePicker();
            }}
            close={closePicker}
            opened={pickerOpened}
          />
        )}
      </StackedSheet>
    </SheetPage>
  );
}

/**
 * Padding above and below plus one control. The toast is placed absolutely and would cover the bar
 * without this offset.
 */
const NAV_BAR_HEIGHT = semanticSpacing.layout.s * 2 + semanticSize.component.m;

/**
 * The content spreads its two blocks apart, which keeps the button row at the bottom, where its
 * margin lifts it above the keyboard. The toast takes no room, so nothing moves when it appears.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: semanticSpacing.layout.m,
    paddingVertical: semanticSpacing.layout.s,
  },
  main: {gap: semanticSpacing.section['2xl']},
  texts: {gap: semanticSpacing.section.xs},
  bottomRow: {flexDirection: 'row', alignItems: 'center', gap: semanticSpacing.component.l},
  legal: {flex: 1},
  toast: {
    position: 'absolute',
    top: NAV_BAR_HEIGHT + semanticSpacing.component.xs,
    start: semanticSpacing.layout.s,
    end: semanticSpacing.layout.s,
  },
});
