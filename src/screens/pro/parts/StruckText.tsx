import type {ComponentProps} from 'react';
import {StyleSheet} from 'react-native';

import {CustomText} from '@/components/CustomText';
import type {Segment} from '@/screens/pro/markedTexts';

type Props = Pick<
  ComponentProps<typeof CustomText>,
  'type' | 'color' | 'textAlign' | 'line' | 'letterSpacing' | 'adjustsFontSizeToFit'
> & {segments: Segment[]};

/** One text in which old prices are struck through. */
export const StruckText = ({segments, ...look}: Props) => (
  <CustomText {...look}>
    {segments.map(({text, strike}, index) =>
      strike ? (
        <CustomText key={index} del type={look.type} color={look.color} style={styles.struck}>
          {text}
        </CustomText>
      ) : (
        text
      ),
    )}
  </CustomText>
);

const styles = StyleSheet.create({struck: {opacity: 0.72}});
