import {useState} from 'react';

import {PickerSheet} from '@/components/form/PickerSheet';
import {OptionRow} from '@/components/OptionRow';
import {ARABIC, ENGLISH} from '@/constants/enumerations';
import {useText} from '@/hooks/useText';
import {changeLanguage} from '@/store/app/changeLanguage';
import {useAppDispatch, useAppSelector} from '@/store/hooks';

import {Settings} from './settingsIcons';

// Each in its own language, for whoever cannot read the other one.
const LANGUAGES = [
  {key: ENGLISH, label: 'English', code: 'en'},
  {key: ARABIC, label: 'العربية', code: 'ar'},
] as const;

export function LanguageRow() {
  const text = useText();
  const dispatch = useAppDispatch();
  const current = useAppSelector(state => state.app.languageId);
  const [isPicking, setPicking] = useState(false);
  const label = text('language', 'Language');
  return (
    <>
      <OptionRow
        icon={Settings.Language}
        title={label}
        value={LANGUAGES.find(({key}) => key === current)?.label}
        onPress={() => setPicking(true)}
      />
      <PickerSheet
        isOpen={isPicking}
        title={label}
        options={LANGUAGES}
        chosenKey={current}
        onPick={({key, code}) => {
          setPicking(false);
          if (key !== current) {
            void changeLanguage(dispatch, key, code);
          }
        }}
        onClose={() => setPicking(false)}
      />
    </>
  );
}
