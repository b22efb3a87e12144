import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {Card} from '@/components/Card';
import {ChipPill} from '@/components/chips/ChipPill';
import {CustomText} from '@/components/CustomText';
import {Input} from '@/components/form/Input';
import {PhoneInput} from '@/components/form/PhoneInput';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Attendee, EventTicketItem} from '@/records/event';
import {digitsOf} from '@/utils/digits';
import {wp} from '@/utils/sizing';

type Props = {
  ticket: EventTicketItem;
  /** From 1. */
  personNumber: number;
  personData: Attendee;
  ageOptions: number[];
  isAgeRequired: boolean;
  /** Wrong and missing entries are marked. */
  showValidation: boolean;
  onUpdatePersonData: (changes: Attendee) => void;
  /** Fills in the customer's own details, and gives them. */
  onItsMePress: () => void;
};

/** Who uses one of the tickets. */
export function PersonDetailsSection({ticket, personNumber, personData, ...props}: Props) {
  const text = useText();
  const {onUpdatePersonData: update, showValidation} = props;
  // The number field keeps its own text: it starts anew when the customer's own number comes in.
  const [ownCount, setOwnCount] = useState(0);
  return (
    <Card
      title={`${text('event_person', 'Person')} ${personNumber}`}
      subtitle={ticket.title}
      end={
        <ButtonV2
          size="xs"
          variant="secondary"
          onPress={() => {
            props.onItsMePress();
            setOwnCount(ownCount + 1);
          }}>
          {text('event_its_me', "It's me")}
        </ButtonV2>
      }>
      <Input
        label={text('event_full_name', 'Full name')}
        value={personData.full_name}
        error={showValidation && !personData.isFullNameValid}
        autoComplete="name"
        onChangeText={full_name => update({full_name})}
      />
      <PhoneInput
        key={ownCount}
        autoFocus={false}
        showError={showValidation && !personData.isMobileNumberValid}
        initialCallingCode={personData.mobile_code?.replace('+', '')}
        initialPhoneNumber={personData.mobile_number}
        onChangeNumber={({countryCode, mobile, isValid}) =>
          update({
            mobile_code: `+${countryCode}`,
            mobile_number: mobile,
            isMobileNumberValid: isValid,
          })
        }
      />
      <Input
        label={text('email', 'Email')}
        value={personData.email}
        error={showValidation && !personData.isEmailValid}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        onChangeText={email => update({email})}
      />
      {props.isAgeRequired && props.ageOptions.length === 0 && (
        <Input
          label={text('event_age', 'Age')}
          value={String(personData.age ?? '')}
          error={showValidation && personData.age === undefined}
          keyboardType="number-pad"
          maxLength={3}
          onChangeText={typed => {
            const digits = digitsOf(typed);
            update({age: digits ? Number(digits) : undefined});
          }}
        />
      )}
      {props.isAgeRequired && props.ageOptions.length > 0 && (
        <View style={styles.ages}>
          <CustomText
            type="P2_MEDIUM"
            color={
              showValidation && personData.age === undefined ? colors.danger : colors.TextSelected
            }>
            {text('event_age', 'Age')}
          </CustomText>
          <View style={styles.chips}>
            {props.ageOptions.map(age => (
              <ChipPill
                key={age}
                accessibilityRole="radio"
                label={String(age)}
                selected={age === personData.age}
                onPress={() => update({age})}
              />
            ))}
          </View>
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  ages: {gap: wp(8)},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: wp(8)},
});
