import {useText} from '@/hooks/useText';
import {type Day, dayOf, today, yearOf} from '@/i18n/days';

import {DaySheet} from './DaySheet';

const OLDEST = 110;
/** Where the wheels stand before a day was chosen. */
const USUAL_AGE = 30;

type BirthDateSheetProps = {
  isOpen: boolean;
  day: Day | null;
  onPick: (day: Day | null) => void;
  onClose: () => void;
};

export function BirthDateSheet({isOpen, day, onPick, onClose}: BirthDateSheetProps) {
  const text = useText();
  const thisYear = yearOf(today());
  return (
    <DaySheet
      isOpen={isOpen}
      title={text('date_of_birth', 'Date of birth')}
      day={day ?? dayOf(thisYear - USUAL_AGE, 1, 1)}
      firstYear={thisYear - OLDEST}
      lastYear={thisYear}
      // A birth date lies in the past.
      onPick={picked => onPick(picked < today() ? picked : null)}
      onClose={onClose}
    />
  );
}
