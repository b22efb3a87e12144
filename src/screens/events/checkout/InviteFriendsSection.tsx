import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Card} from '@/components/Card';
import {CustomText} from '@/components/CustomText';
import {Input} from '@/components/form/Input';
import {PhoneInput} from '@/components/form/PhoneInput';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {faultsOf, type Friend} from './friends';

type Props = {
  friends: Friend[];
  friendsCount?: number;
  onChangeFriend: (index: number, friend: Friend) => void;
  showValidation: boolean;
};

/** Friends who come along for free. */
export function InviteFriendsSection({friends, friendsCount = 2, ...props}: Props) {
  const text = useText();
  // Nobody is invited out of sight.
  const [isOpen, setOpen] = useState(friends.length > 0);
  const count = Math.max(friendsCount, friends.length);
  const words = (key: string, english: string, number = count) =>
    text(key, english).replaceAll(/\{(count|n)\}/gi, String(number));
  const isShown = isOpen || props.showValidation;
  return (
    <Card>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isShown}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}>
        <CustomText type="H4" style={styles.fill}>
          {words('invite_friends_title', 'Invite {count} friends to play for free')}
        </CustomText>
        <Icon
          name={
            isShown ? 'arrow-down-s-line' : isRTL() ? 'arrow-left-s-line' : 'arrow-right-s-line'
          }
          size={wp(20)}
        />
      </Pressable>
      {isShown && (
        <CustomText type="P2" color={colors.TextUnselected}>
          {text('invite_friends_description', 'Optional — add friends, or skip it.')}
        </CustomText>
      )}
      {isShown &&
        Array.from({length: count}, (_, index) => (
          <FriendInviteCard
            key={index}
            friendLabel={words('invite_friend_label', 'Friend {n}', index + 1)}
            phonePlaceholder={words('invite_friend_phone', 'Friend {n} Phone Number', index + 1)}
            emailPlaceholder={words('invite_friend_email', 'Friend {n} Email', index + 1)}
            friend={friends[index] ?? {}}
            showValidation={props.showValidation}
            onChange={friend => props.onChangeFriend(index, friend)}
          />
        ))}
    </Card>
  );
}

type CardProps = {
  friendLabel: string;
  phonePlaceholder: string;
  emailPlaceholder: string;
  friend: Friend;
  showValidation: boolean;
  onChange: (friend: Friend) => void;
};

function FriendInviteCard({friendLabel, friend, showValidation, onChange, ...hints}: CardProps) {
  const text = useText();
  const faults = faultsOf(friend);
  return (
    <View style={styles.friend}>
      <CustomText type="P1_MEDIUM">{friendLabel}</CustomText>
      <PhoneInput
        autoFocus={false}
        placeholder={hints.phonePlaceholder}
        showError={showValidation && faults.phone}
        errorMessage={text('please_enter_valid_phone', 'Please enter a valid phone number')}
        initialCallingCode={friend.mobile_code?.replace('+', '')}
        initialPhoneNumber={friend.mobile_number}
        onChangeNumber={({countryCode, mobile}) =>
          onChange({...friend, mobile_code: `+${countryCode}`, mobile_number: mobile})
        }
      />
      <Input
        label={hints.emailPlaceholder}
        value={friend.email}
        error={showValidation && faults.email}
        keyboardType="email-address"
        autoCapitalize="none"
        onChangeText={email => onChange({...friend, email})}
      />
      {showValidation && faults.email && (
        <CustomText type="P3" color={colors.danger}>
          {text('please_enter_valid_email', 'Please enter a valid email')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
  fill: {flex: 1},
  friend: {gap: hp(8)},
});
