import type {Ref} from 'react';
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {colors} from '@/constants/palette';
import {markedRuns} from '@/i18n/markedText';
import {wp} from '@/utils/sizing';

import {CustomModalize, type CustomModalizeProps, type ModalizeHandle} from './CustomModalize';

const PICTURES: Record<string, ImageSourcePropType> = {
  warning: require('../../assets/images/modalize-alert/warning.png') as number,
  success: require('../../assets/images/modalize-alert/success.png') as number,
  error: require('../../assets/images/modalize-alert/error.png') as number,
};

export type ModalizeAlertOptions = Omit<CustomModalizeProps, 'children' | 'variant'> & {
  /** The picture; the sheet's colours stay the usual ones. */
  variant?: 'warning' | 'success' | 'error' | 'none';
  subtitle?: string;
  /** Bold between two "**". */
  message?: string;
};

export function AlertModalize({
  variant = 'warning',
  subtitle,
  message = '',
  ...sheet
}: ModalizeAlertOptions & {ref?: Ref<ModalizeHandle>}) {
  const picture = PICTURES[variant];
  return (
    <CustomModalize {...sheet}>
      <View style={styles.body}>
        {picture && <Image aria-hidden source={picture} style={styles.picture} />}
        {subtitle ? (
          <CustomText type="H3" color="black" textAlign="center">
            {subtitle}
          </CustomText>
        ) : null}
        <CustomText type="P2_MEDIUM" color={colors.secondary.light} textAlign="center">
          {markedRuns(message, '**').map(({text, isMarked}, index) =>
            isMarked ? (
              <CustomText key={index} type="P2_BOLD" color="black">
                {text}
              </CustomText>
            ) : (
              text
            ),
          )}
        </CustomText>
      </View>
    </CustomModalize>
  );
}

const styles = StyleSheet.create({
  body: {alignItems: 'center', gap: 8, paddingVertical: 8},
  picture: {width: wp(82), height: wp(82)},
});
