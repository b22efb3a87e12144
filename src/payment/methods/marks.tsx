// Plain marks of our own; the networks' logos need their owners' artwork and licence.

import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {colors} from '@/constants/palette';

const Plate = ({color, children}: {color: string; children: ReactNode}) => (
  <View aria-hidden style={[styles.plate, {backgroundColor: color}]}>
    {children}
  </View>
);

const Word = ({children}: {children: string}) => (
  <CustomText
    type="P3"
    fontWeight="700"
    color={colors.white}
    allowFontScaling={false}
    style={styles.word}>
    {children}
  </CustomText>
);

export const IconMark = ({name}: {name: string}) => (
  <Plate color={colors.background}>
    <Icon name={name} size={20} color={colors.TextSelected} />
  </Plate>
);

export const CardMark = ({isMastercard}: {isMastercard: boolean}) => (
  <Plate color={isMastercard ? '#D9480F' : '#1D3A8F'}>
    <Word>{isMastercard ? 'MC' : 'VISA'}</Word>
  </Plate>
);

export const PhoneWalletMark = ({isApple}: {isApple: boolean}) => (
  <Plate color={colors.black}>
    <Word>{isApple ? 'Pay' : 'G Pay'}</Word>
  </Plate>
);

const styles = StyleSheet.create({
  plate: {width: 40, height: 30, alignItems: 'center', justifyContent: 'center', borderRadius: 8},
  word: {fontSize: 11},
});
