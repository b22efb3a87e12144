import {ButtonSecondary, Cell, SearchField, Spinner, typography} from '@brevant/design-system';
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {List, type ListRef} from '@/components/List';
import {TokenText} from '@/components/TokenText';
import {useText} from '@/hooks/useText';
import {ContactAvatar} from '@/screens/wallet/visuals/ContactAvatar';
import {EmptyBadge} from '@/screens/wallet/visuals/EmptyBadge';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {formatPhoneLabel} from '@/screens/wallet/wording';

import {contactsMatching, type WalletDeviceContact} from './deviceContacts';
import {useWalletDeviceContacts} from './useWalletDeviceContacts';

export function ContactList({
  onSelectContact,
}: {
  onSelectContact: (contact: WalletDeviceContact) => void;
}) {
  const text = useText();
  const {c, arabic} = useWalletDs();
  const paddingBottom = useSafeAreaInsets().bottom + 16;
  const {permission, contacts, loading, promptForAccess, openSettings} =
    useWalletDeviceContacts(true);
  const [query, setQuery] = useState('');
  const list = useRef<ListRef>(null);

  function search(words: string) {
    setQuery(words);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }

  if (permission === 'unknown' || loading) {
    return (
      <View style={styles.waiting}>
        <Spinner size={24} color={c['icon/brand']} />
      </View>
    );
  }
  if (permission === 'denied') {
    return (
      <ScrollView contentContainerStyle={styles.denied}>
        <EmptyBadge
          icon="user"
          label={text(
            'wallet_contacts_why',
            'Allow access to your contacts to pick somebody without typing.',
          )}
        />
        <ButtonSecondary
          fullWidth
          arabic={arabic}
          label={text('wallet_contacts_allow', 'Allow access')}
          onPress={() => void promptForAccess()}
        />
        <ButtonSecondary
          fullWidth
          type="outline"
          arabic={arabic}
          label={text('wallet_contacts_settings', 'Open settings')}
          onPress={() => void openSettings()}
        />
      </ScrollView>
    );
  }
  return (
    <>
      <View style={styles.head}>
        <TokenText accessibilityRole="header" type={typography.bodyL.bold}>
          {text('wallet_contacts', 'Contacts')}
        </TokenText>
        <SearchField arabic={arabic} value={query} onChangeText={search} />
      </View>
      <List
        ref={list}
        data={contactsMatching(contacts, query)}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <Cell
            label={item.displayName}
            caption={formatPhoneLabel(item.callingCode, item.phone)}
            leadIcon={<ContactAvatar name={item.displayName} />}
            leadTint={false}
            separator={false}
            arabic={arabic}
            onPress={() => onSelectContact(item)}
          />
        )}
        estimatedItemSize={64}
        ListEmptyComponent={
          <EmptyBadge icon="user" label={text('wallet_no_contacts', 'No contacts found')} />
        }
        contentContainerStyle={{paddingBottom}}
      />
    </>
  );
}

const styles = StyleSheet.create({
  waiting: {alignItems: 'center', padding: 32},
  denied: {gap: 8, padding: 16},
  head: {gap: 12, paddingHorizontal: 16, paddingVertical: 8},
});
