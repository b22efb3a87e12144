import {Cell} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {SheetBar} from '@/components/headers/SheetBar';
import {Sheet} from '@/components/Sheet';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {useAppSelector} from '@/store/hooks';
import {selectCustomStickersGreetings} from '@/store/popupOptions/popupOptionsSlice';
import {SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {type GreetingLanguage, LanguageSwitch} from './LanguageSwitch';

export type GreetingMessagesHandle = {open: () => void; close: () => void};

type Props = {
  ref: Ref<GreetingMessagesHandle>;
  selectedMessage: string;
  setMessage: (message: string) => void;
};

/** A list runs as its language does. A phone reads the style, a browser `dir`. */
const DIRECTIONS = {
  en: {dir: 'ltr', style: {direction: 'ltr'}},
  ar: {dir: 'rtl', style: {direction: 'rtl'}},
} as const;

const RadioMark = ({isSelected}: {isSelected: boolean}) => (
  <View style={[styles.ring, isSelected && {borderColor: colors.primary}]}>
    {isSelected && <View style={styles.dot} />}
  </View>
);

/** The sheet with the operator's greetings, in either language whatever the app's is. */
export function GreetingMessages({ref, selectedMessage, setMessage}: Props) {
  const text = useText();
  const [isOpen, setOpen] = useState(false);
  const [language, setLanguage] = useState<GreetingLanguage>('en');
  const greetings = useAppSelector(selectCustomStickersGreetings)?.[language] ?? [];
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(true), close}));
  const title = text('full_greetings_list', 'Greeting List');

  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={title}
      height={SCREEN_HEIGHT * 0.9}
      scrolls
      handle="none"
      backgroundColor={colors.white}
      header={
        <>
          <SheetBar title={title} onBack={close} />
          <LanguageSwitch chosen={language} onChoose={setLanguage} />
        </>
      }>
      <View {...DIRECTIONS[language]}>
        {greetings.map((greeting, index) => (
          <Cell
            key={index}
            label={greeting}
            lead={false}
            showCaption={false}
            showValue={false}
            separator={index < greetings.length - 1}
            arabic={language === 'ar'}
            selected={greeting === selectedMessage}
            trailIcon={<RadioMark isSelected={greeting === selectedMessage} />}
            onPress={() => {
              setMessage(greeting);
              close();
            }}
          />
        ))}
      </View>
      {greetings.length === 0 && (
        <CustomText type="P2" textAlign="center" color={colors.TextUnselected} style={styles.empty}>
          {text('no_greeting_found', 'No greetings found')}
        </CustomText>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: colors.tertiary,
  },
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: colors.primary},
  empty: {padding: wp(48)},
});
