import {useNavigation} from '@react-navigation/native';
import type {StackNavigationProp} from '@react-navigation/stack';

import {useGoBack} from '@/hooks/useGoBack';
import type {EditedSearch, FlightEdit, HospitalityParams} from '@/navigation/verticalParams';

type Result = {
  /** For the screen that edits a search: it merges them into its parameters. */
  edited: Partial<EditedSearch>;
  /** Writes the choice into the store. */
  store: () => void;
  /** The picker that follows in a new search, in this one's place. */
  next?: 'DestinationSelection' | 'DateSelection' | 'PassengersClass';
};

/** Where a picker's choice goes: into the store, or back to the screen that edits a search. */
export function usePickerResult({isEditMode = false, returnRoute}: FlightEdit = {}) {
  const navigation = useNavigation<StackNavigationProp<HospitalityParams>>();
  const goBack = useGoBack();
  const editor = isEditMode ? returnRoute : undefined;
  return {
    isEditing: editor !== undefined,
    finish: ({edited, store, next}: Result) => {
      if (editor) {
        navigation.navigate(editor, edited);
        return;
      }
      store();
      if (next) {
        navigation.replace(next);
      } else {
        goBack();
      }
    },
  };
}
