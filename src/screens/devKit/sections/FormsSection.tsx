import {useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {DayPicker} from '@/components/calendar/DayPicker';
import type {DayRange} from '@/components/calendar/dayRange';
import {CustomText} from '@/components/CustomText';
import {FormInputs} from '@/components/form/FormInputs';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

const {Input, CheckBox, Radio, Rating, FilledInput, MultilineInput, SearchInput} = FormInputs;

export function FormsSection() {
  return (
    <>
      <InputPiece />
      <ChoicesPiece />
      <RatingPiece />
      <DaysPiece />
      <Piece name="FilledInput, MultilineInput, SearchInput">
        <FilledInput
          placeholder="Write to the driver"
          multiline
          Icon={<Icon name="send-plane-fill" color={colors.primary} />}
        />
        <MultilineInput placeholder="Anything the kitchen should know?" />
        <SearchInput />
      </Piece>
    </>
  );
}

function InputPiece() {
  const [value, setValue] = useState('');
  const {values, controls} = useControls({
    error: false,
    secureTextEntry: false,
    label: 'Promo code',
    placeholder: 'Such as SUMMER20',
  });
  return (
    <Piece name="Input" controls={controls}>
      <Input {...values} leftIcon="close" value={value} onChangeText={setValue} />
    </Piece>
  );
}

function DaysPiece() {
  const [range, setRange] = useState<DayRange>({start: null, end: null});
  const {values, controls} = useControls({isSingle: false});
  return (
    <Piece name="DayPicker" isWide controls={controls}>
      <View style={styles.days}>
        <DayPicker {...values} range={range} onChange={setRange} />
      </View>
    </Piece>
  );
}

function ChoicesPiece() {
  const [isChecked, setChecked] = useState(true);
  const {values, controls} = useControls({
    variant: oneOf('pro', 'primary', 'transparent', 'prime'),
  });
  const isLight = values.variant === 'pro' || values.variant === 'primary';
  return (
    <Piece name="CheckBox, Radio" ground={isLight ? 'white' : 'dark'} controls={controls}>
      <TouchableOpacity
        accessibilityRole="checkbox"
        aria-checked={isChecked}
        onPress={() => setChecked(!isChecked)}
        style={styles.row}>
        <CheckBox isChecked={isChecked} {...values} />
        <Radio isChecked={isChecked} {...values} />
        <CustomText color={isLight ? colors.black : colors.white}>Tap to change</CustomText>
      </TouchableOpacity>
    </Piece>
  );
}

function RatingPiece() {
  const [value, setValue] = useState(3);
  const {values, controls} = useControls({variant: oneOf('yellow', 'primary', 'pearl')});
  return (
    <Piece name="Rating" controls={controls}>
      <View style={styles.row}>
        <Rating value={value} setValue={setValue} {...values} />
        <Rating value={1} length={1} size={14} />
      </View>
    </Piece>
  );
}

const styles = StyleSheet.create({
  days: {height: 360},
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12)},
});
