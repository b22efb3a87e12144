/*
 * Opens the form of one guest in a sheet for as long as `entry` is not null. `GuestCopy` holds the
 * edits in its own state and passes a whole entry to `onSave`. Saving does not close the sheet by
 * itself: the owner has to set `entry` back to null.
 */
import {useState} from 'react';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Sheet} from '@/components/Sheet';
import {SheetBody} from '@/components/SheetBody';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import type {HotelGuestEntry} from '@/records/hotel';

import {GuestFields} from './GuestFields';

type Props = {
  /** Null keeps the sheet closed. */
  entry: HotelGuestEntry | null;
  onSave: (entry: HotelGuestEntry) => void;
  onClose: () => void;
};

/** Edits a copy: closed without "Save", it changes nothing. */
export function GuestSheet({entry, onSave, onClose}: Props) {
  const text = useText();
  return (
    <Sheet
      isOpen={entry !== null}
      title={entry ? `${text('room', 'Room')} ${entry.id + 1}` : ''}
      onClose={onClose}>
      {entry && <GuestCopy key={entry.id} entry={entry} onSave={onSave} />}
    </Sheet>
  );
}

function GuestCopy({entry, onSave}: {entry: HotelGuestEntry; onSave: Props['onSave']}) {
  const text = useText();
  // The initial value is read once per mount. The key by `entry.id` is what gives another room a
  // fresh copy instead of the previous guest's edits.
  const [copy, setCopy] = useState(entry);
  return (
    <SheetBody>
      <GuestFields
        entry={copy}
        showsErrors={false}
        onChange={fields => setCopy(now => ({...now, ...fields}))}
      />
      <ButtonV2
        size="medium"
        onPress={() => {
          haptic('impactLight');
          // Fills the line that `CheckoutItem` shows under the name: with id 0 it becomes "Adult
          // 1" and replaces the prompt for details.
          onSave({...copy, guest: `${text('adult', 'Adult')} ${copy.id + 1}`});
        }}>
        {text('hotel_guest_save', 'Save')}
      </ButtonV2>
    </SheetBody>
  );
}
