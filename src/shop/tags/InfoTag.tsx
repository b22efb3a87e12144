import type {ReactNode} from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {PRIMARY} from '@/constants/palette';
import {normalize, wp} from '@/utils/sizing';

export enum InfoTagSize {
  SM = 'SM',
  LG = 'LG',
}

export enum InfoTagRound {
  SM = 'SM',
  LG = 'LG',
}

const FILLED = 1;

type Props = {
  title?: string;
  backgroundColor?: string;
  textColor?: string;
  borderColor?: string;
  isLoading?: boolean;
  Size?: InfoTagSize;
  Round?: InfoTagRound;
  textSize?: number;
  /** 1 is a filled tag, any other an underlined text. */
  designType?: number;
  prefixComponent?: ReactNode;
  prefixComponentPosition?: 'start' | 'end';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A single tag whose look the caller decides. */
export function InfoTag({
  title = '',
  backgroundColor = PRIMARY,
  textColor = 'white',
  borderColor,
  isLoading = false,
  Size = InfoTagSize.LG,
  Round = InfoTagRound.SM,
  textSize = 12,
  designType = FILLED,
  prefixComponent,
  prefixComponentPosition = 'start',
  style,
  textStyle,
}: Props) {
  const isFilled = designType === FILLED;
  const isSmall = Size === InfoTagSize.SM;
  const frame = [
    styles.tag,
    isFilled ? FILLED_ROOM[Size] : UNDERLINED_ROOM[Size],
    isFilled && {backgroundColor},
    isFilled && prefixComponentPosition !== 'start' && styles.reversed,
    {borderRadius: Round === InfoTagRound.LG ? 50 : 6},
    borderColor ? {borderColor, borderWidth: 1} : null,
    style,
  ];
  if (isLoading) {
    return (
      <View style={frame}>
        <ActivityIndicator color={textColor} size={textSize} />
      </View>
    );
  }
  return (
    <View style={frame}>
      {prefixComponent}
      {title !== '' && (
        <CustomText
          type={isSmall ? 'P3_MEDIUM' : 'P3_BOLD'}
          color={textColor}
          fontSize={normalize(textSize)}
          lineHeight={normalize(textSize + 6)}
          style={isFilled ? textStyle : styles.underlined}>
          {title}
        </CustomText>
      )}
    </View>
  );
}

const FILLED_ROOM = StyleSheet.create({
  SM: {paddingVertical: wp(3), paddingHorizontal: wp(6)},
  LG: {paddingVertical: wp(8), paddingHorizontal: wp(12)},
});
const UNDERLINED_ROOM = StyleSheet.create({SM: {padding: wp(3)}, LG: {paddingHorizontal: wp(12)}});

const styles = StyleSheet.create({
  tag: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: wp(6)},
  reversed: {flexDirection: 'row-reverse'},
  underlined: {textDecorationLine: 'underline', textDecorationStyle: 'solid'},
});
