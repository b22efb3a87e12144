import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import Button from '@/components/buttons/Button';
import {
  type ButtonSize,
  type ButtonVariant,
  SIZES,
  VARIANTS,
} from '@/components/buttons/buttonLooks';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CircleButton} from '@/components/buttons/CircleButton';
import {CircleButtonV2} from '@/components/buttons/CircleButtonV2';
import {CloseButton} from '@/components/buttons/CloseButton';
import {PrimaryButton} from '@/components/buttons/PrimaryButton';
import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {Piece} from '@/screens/devKit/Piece';
import {oneOf, useControls} from '@/screens/devKit/useControls';
import {wp} from '@/utils/sizing';

const ON_DARK = new Set<string>(['grey', 'prime']);

export function ButtonsSection() {
  return (
    <>
      <ButtonV2Piece />
      <CirclePiece />
      <PrimaryPiece />
      <LegacyPiece />
    </>
  );
}

function ButtonV2Piece() {
  const [presses, setPresses] = useState(0);
  const {values, controls} = useControls({
    isLoading: false,
    disabled: false,
    rounded: true,
    variant: oneOf(...(Object.keys(VARIANTS) as ButtonVariant[])),
    size: oneOf(...(Object.keys(SIZES) as ButtonSize[])),
    icon: oneOf('', 'ri-gift-line', 'shopping-bag-line', 'no-such-icon'),
    iconPosition: oneOf('start', 'end'),
    children: 'Continue',
  });
  return (
    <Piece
      name="ButtonV2"
      ground={ON_DARK.has(values.variant) ? 'dark' : 'white'}
      controls={controls}>
      <ButtonV2 {...values} onPress={() => setPresses(presses + 1)} />
      <CustomText type="P3" textAlign="center" color={colors.secondary.text}>
        {`Pressed ${presses} times`}
      </CustomText>
    </Piece>
  );
}

function CirclePiece() {
  const {values, controls} = useControls({
    shadow: false,
    rounded: true,
    blur: false,
    disabled: false,
    variant: oneOf('secondary', 'prime', 'transparent', 'default', 'primary', 'surface_secondary'),
    size: oneOf('medium', 'large', 'small', 'xs', 'default'),
  });
  return (
    <Piece
      name="CircleButtonV2, CircleButton, CloseButton"
      ground={ON_DARK.has(values.variant) ? 'dark' : 'white'}
      controls={controls}>
      <View style={styles.row}>
        <CircleButtonV2
          {...values}
          iconName="heart-line"
          accessibilityLabel="Favourite"
          onPress={() => {}}
        />
        <CircleButton iconName="search-line" accessibilityLabel="Search" onPress={() => {}} />
        <CloseButton onPress={() => {}} />
      </View>
    </Piece>
  );
}

function PrimaryPiece() {
  const {values, controls} = useControls({
    loading: false,
    disabled: false,
    iconName: oneOf('', 'arrow-right-line'),
    label: 'Save address',
  });
  return (
    <Piece name="PrimaryButton" controls={controls}>
      <PrimaryButton {...values} iconColor={colors.white} />
    </Piece>
  );
}

function LegacyPiece() {
  const {values, controls} = useControls({
    isLoading: false,
    disabled: false,
    shadow: false,
    mode: oneOf('contained', 'text'),
    prefixIconName: oneOf('', 'plus'),
    postfixIconName: oneOf('', 'arrow-right'),
    text: 'Add address',
  });
  return (
    <Piece name="Button" controls={controls}>
      <Button {...values} />
    </Piece>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(16)},
});
