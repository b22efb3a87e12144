import type {LanguageId} from '@/constants/enumerations';
import {setRTL} from '@/device/direction';
import i18n, {type Language} from '@/i18n';
import {restartSaved} from '@/store/restart';
import type {AppDispatch} from '@/store/store';

import {setLanguageAction} from './appSlice';

/** Time for the pressed button's animation before the app starts anew. */
const RESTART_DELAY_MS = 500;

/** Changes the language of the whole app. The layout is mirrored only by a new start. */
export async function changeLanguage(dispatch: AppDispatch, id: LanguageId, code: Language) {
  dispatch(setLanguageAction(id));
  await i18n.changeLanguage(code);
  setRTL(code === 'ar');
  await restartSaved(RESTART_DELAY_MS);
}
