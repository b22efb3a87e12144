import {semanticSize, Sideways, typography} from '@brevant/design-system';
import {Pressable, StyleSheet, View} from 'react-native';

import {useDialCodes} from '@/components/form/useDialCodes';
import {Icon} from '@/components/Icon';
import {TokenText} from '@/components/TokenText';
import {haptic} from '@/device/haptics';
import {useText} from '@/hooks/useText';
import {HOME_COUNTRY_ID, memberNumber} from '@/screens/wallet/family/memberNumber';
import {useWalletNavigation} from '@/screens/wallet/navigation';
import {ContactAvatar} from '@/screens/wallet/visuals/ContactAvatar';
import {useWalletDs} from '@/screens/wallet/visuals/useWalletDs';
import {fill, formatPhoneLabel} from '@/screens/wallet/wording';
import type {FamilyEntry} from '@/store/wallet/walletSlice';
import {wp} from '@/utils/sizing';

const caption = {
  type: typography.bodyS.medium,
  color: 'text/on-brand',
  numberOfLines: 1,
  isCentred: true,
} as const;

/** A tap on a member sends them money; the pencil changes them. */
export function WalletFamilySection({members}: {members: FamilyEntry[]}) {
  const text = useText();
  const {c} = useWalletDs();
  const navigation = useWalletNavigation();
  const dialCodes = useDialCodes();

  function onTransferToMember(member: FamilyEntry) {
    haptic('impactLight');
    navigation.navigate('WalletTransferAmount', {
      ...memberNumber(member, dialCodes),
      countryId: member.country_id ?? HOME_COUNTRY_ID,
      recipientName: member.name,
      family_member_id: member.id,
      transfer_screen_source: 'family_member',
    });
  }

  function onManageMember(member: FamilyEntry) {
    haptic('impactLight');
    navigation.navigate('WalletEditFamilyMember', {
      ...memberNumber(member, dialCodes),
      name: member.name,
      family_member_id: member.id,
    });
  }

  return (
    <View style={styles.section}>
      <TokenText
        accessibilityRole="header"
        type={typography.bodyM.bold}
        color="text/on-brand"
        style={styles.title}>
        {text('wallet_family', 'Family')}
      </TokenText>
      <Sideways contentContainerStyle={styles.members}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={text('wallet_add_family_member', 'Add family member')}
          onPress={() => navigation.navigate('Gift', {mode: 'addFamily'})}
          style={styles.member}>
          <View style={[styles.add, {borderColor: c['overlay/m']}]}>
            <Icon name="user-add" size={semanticSize.icon.m} color="white" />
          </View>
          <TokenText {...caption}>{text('wallet_add_member', 'Add')}</TokenText>
        </Pressable>
        {members.map(member => {
          const name = member.name || formatPhoneLabel('', member.phone);
          return (
            <View key={member.id}>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={fill(text('wallet_send_to_name', 'Send to {name}'), {name})}
                onPress={() => onTransferToMember(member)}
                style={styles.member}>
                <ContactAvatar name={member.name} look="hero" />
                <TokenText {...caption}>{name}</TokenText>
              </Pressable>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={fill(text('wallet_edit_name', 'Edit {name}'), {name})}
                hitSlop={6}
                onPress={() => onManageMember(member)}
                style={styles.pencil}>
                <Icon name="pencil" size={14} color={c['surface/brand-strong']} />
              </Pressable>
            </View>
          );
        })}
        {members.length === 0 && (
          <TokenText type={typography.bodyS.regular} color="text/on-brand" style={styles.hint}>
            {text(
              'wallet_family_hint',
              'Add the people you send money to, and reach them with one tap.',
            )}
          </TokenText>
        )}
      </Sideways>
    </View>
  );
}

const SIDE = semanticSize.component.l;

const styles = StyleSheet.create({
  section: {gap: 10, marginTop: 18},
  title: {marginHorizontal: 16},
  members: {gap: 4, paddingHorizontal: 4},
  member: {gap: 6, width: 72},
  add: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIDE,
    height: SIDE,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: SIDE / 2,
  },
  pencil: {
    position: 'absolute',
    top: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'white',
  },
  hint: {width: wp(240), marginTop: 4},
});
