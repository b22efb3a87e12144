import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {DayPicker} from '@/components/calendar/DayPicker';
import type {DayRange} from '@/components/calendar/dayRange';
import {PageFooter} from '@/components/PageFooter';
import {Sheet} from '@/components/Sheet';
import {useText} from '@/hooks/useText';
import {readDay} from '@/i18n/days';
import {SCREEN_HEIGHT} from '@/utils/sizing';

type Props = {
  isOpen: boolean;
  start?: string;
  end?: string;
  /** One day is a range too. */
  onSelect: (range: {filter_start_date: string; filter_end_date: string}) => void;
  onClose: () => void;
};

const MONTHS = 6;

/** Chooses the days on which events are looked for. */
export function DateCalender({isOpen, start, end, onSelect, onClose}: Props) {
  const text = useText();
  const given: DayRange = {start: readDay(start), end: readDay(end)};
  const [range, setRange] = useState(given);
  return (
    <Sheet
      isOpen={isOpen}
      scrolls={false}
      height={SCREEN_HEIGHT * 0.8}
      title={text('event_choose_days', 'Choose days')}
      onClose={onClose}
      // Days that were not confirmed end with the sheet.
      onClosed={() => setRange(given)}
      footer={
        <PageFooter isFlat>
          <ButtonV2
            size="medium"
            disabled={!range.start}
            onPress={() =>
              range.start &&
              onSelect({
                filter_start_date: range.start,
                filter_end_date: range.end ?? range.start,
              })
            }>
            {text('event_show', 'Show events')}
          </ButtonV2>
        </PageFooter>
      }>
      <DayPicker range={range} months={MONTHS} onChange={setRange} />
    </Sheet>
  );
}
