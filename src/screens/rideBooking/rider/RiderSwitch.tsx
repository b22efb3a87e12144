import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet} from 'react-native';

import {ChipPill} from '@/components/chips/ChipPill';
import {Icon} from '@/components/Icon';
import {shadows} from '@/components/theme/shadows';
import {colors} from '@/constants/palette';
import {useLoad} from '@/hooks/useLoad';
import {useText} from '@/hooks/useText';
import {useAppDispatch, useAppSelector} from '@/store/hooks';
import {getContactsAPI} from '@/store/rideBooking/rideBookingRequests';
import {selectRideBooking} from '@/store/rideBooking/rideBookingSlice';

import {ContactsListModal} from './ContactsListModal';
import {NOBODY} from './newRider';
import {NewRiderSheet} from './NewRiderSheet';
import {RiderInfoSheet} from './RiderInfoSheet';
import {SwitchRiderSheet} from './SwitchRiderSheet';

export type RiderSwitchHandle = {open: () => void};

/** Who rides. A tap, or the handle, opens the sheets in which a ride is booked for somebody else. */
export function RiderSwitch({ref}: {ref?: Ref<RiderSwitchHandle>}) {
  const text = useText();
  const dispatch = useAppDispatch();
  const rider = useAppSelector(state => selectRideBooking(state).createdUser);
  const [sheet, setSheet] = useState<'switch' | 'info' | 'new' | 'contacts' | null>(null);
  /** What is typed stays while the address book lies over it, or after a closing by mistake. */
  const [entry, setEntry] = useState(NOBODY);
  const load = useLoad(signal => dispatch(getContactsAPI(undefined, {signal})).unwrap());
  const open = () => {
    setSheet('switch');
    if (load.status === 'failed') {
      load.retry();
    }
  };
  const close = () => setSheet(null);
  useImperativeHandle(ref, () => ({open}));

  return (
    <>
      <ChipPill
        icon={<Icon name="ri-user-line" size={16} />}
        label={rider?.display_name ?? text('me', 'Me')}
        onPress={open}
        style={styles.chip}
      />
      <SwitchRiderSheet
        isOpen={sheet === 'switch'}
        onClose={close}
        onInfoPress={() => setSheet('info')}
        onAddNew={() => setSheet('new')}
      />
      <RiderInfoSheet isOpen={sheet === 'info'} onClose={open} />
      <NewRiderSheet
        isOpen={sheet === 'new'}
        // A late answer closes no other sheet.
        onClose={() => setSheet(now => (now === 'new' ? null : now))}
        entry={entry}
        onChange={setEntry}
        onContacts={() => setSheet('contacts')}
      />
      <ContactsListModal
        isOpen={sheet === 'contacts'}
        onClose={() => setSheet('new')}
        onPick={contact => {
          setEntry(contact);
          setSheet('new');
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // It floats over the map.
  chip: {flexShrink: 1, alignSelf: 'center', backgroundColor: colors.white, ...shadows.floating},
});
