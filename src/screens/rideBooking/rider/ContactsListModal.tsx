import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {useOwnCountry} from '@/components/form/phone/useOwnCountry';
import {SearchInput} from '@/components/form/SearchInput';
import type {ListRef} from '@/components/List';
import {CardBones} from '@/components/LoadStates';
import {OptionRow} from '@/components/OptionRow';
import {Sheet} from '@/components/Sheet';
import {SheetList} from '@/components/sheet/SheetList';
import {StateBlock} from '@/components/StateBlock';
import {addressBook} from '@/device/contacts';
import {openSystemSettings} from '@/device/systemSettings';
import {useIsAppOpen} from '@/hooks/useIsAppOpen';
import {useText} from '@/hooks/useText';
import {inOrder} from '@/i18n/bidi';
import {replyText} from '@/services/api/replyText';
import {digitsOf} from '@/utils/digits';
import {searchable} from '@/utils/searchable';
import {hp, SCREEN_HEIGHT, wp} from '@/utils/sizing';

import {type DeviceContact, nameOf, ridersAmong, shownPhone} from './newRider';

type Found = {status: 'loading' | 'refused' | 'ready'; contacts: DeviceContact[]};

async function fetchContacts(ownCountry: string): Promise<Found> {
  try {
    return (await addressBook.requestAccess())
      ? {status: 'ready', contacts: ridersAmong(await addressBook.readAll(), ownCountry)}
      : {status: 'refused', contacts: []};
  } catch (error) {
    console.warn('Error fetching contacts:', replyText(error, ''));
    return {status: 'ready', contacts: []};
  }
}

type Props = {
  isOpen: boolean;
  onClose: () => void;
  onPick: (contact: DeviceContact) => void;
};

/** The phone's address book, to fill in a new rider. */
export function ContactsListModal({isOpen, onClose, onPick}: Props) {
  const text = useText();
  const [query, setQuery] = useState('');
  const list = useRef<ListRef>(null);
  const [{status, contacts}, setFound] = useState<Found>({status: 'loading', contacts: []});
  const ownCountry = useOwnCountry().iso2;
  const load = useEffectEvent(() => void fetchContacts(ownCountry).then(setFound));
  useEffect(() => {
    if (isOpen) {
      load();
    }
  }, [isOpen]);
  // The customer may come back from the settings, having allowed it there.
  const lookAgain = useEffectEvent(async () => {
    if (isOpen && status === 'refused' && (await addressBook.hasAccess().catch(() => false))) {
      load();
    }
  });
  const isAppOpen = useIsAppOpen();
  useEffect(() => {
    if (isAppOpen) {
      void lookAgain();
    }
  }, [isAppOpen]);

  function search(typed: string) {
    setQuery(typed);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  const [words, digits] = [searchable(query), digitsOf(query)];
  const shown = contacts.filter(
    contact =>
      searchable(nameOf(contact)).includes(words) ||
      (digits !== '' && contact.phone.includes(digits)),
  );
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={text('rider_contacts', 'Contacts')}
      height={SCREEN_HEIGHT * 0.9}
      header={
        status === 'ready' && (
          <View style={styles.search}>
            <SearchInput canClear value={query} onChangeText={search} />
          </View>
        )
      }>
      {status === 'loading' && <CardBones />}
      {status === 'refused' && (
        <StateBlock
          icon="user"
          title={text('rider_contacts_refused', 'Your contacts are out of reach')}
          message={text(
            'rider_contacts_why',
            'Allow access to them, or type the number yourself.',
          )}>
          <ButtonV2 size="medium" onPress={() => void openSystemSettings()}>
            {text('settings', 'Settings')}
          </ButtonV2>
        </StateBlock>
      )}
      {status === 'ready' && (
        <SheetList
          ref={list}
          data={shown}
          keyExtractor={(contact, index) => `${contact.phone} ${index}`}
          renderItem={({item}) => <ContactRow contact={item} onPress={() => onPick(item)} />}
          ListEmptyComponent={
            <StateBlock icon="user" title={text('rider_no_contact', 'No contact found')} />
          }
        />
      )}
    </Sheet>
  );
}

type RowProps = {contact: DeviceContact; onPress: () => void};

function ContactRow({contact, onPress}: RowProps) {
  const [name, number] = [nameOf(contact), inOrder(shownPhone(contact.phone))];
  return (
    <OptionRow
      isAction
      icon="ri-user-line"
      title={name || number}
      subtitle={name && number}
      onPress={onPress}
      style={styles.row}
    />
  );
}

const styles = StyleSheet.create({
  search: {paddingHorizontal: wp(16), paddingBottom: hp(8)},
  row: {paddingVertical: hp(6), paddingHorizontal: wp(16)},
});
