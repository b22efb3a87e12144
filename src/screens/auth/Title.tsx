import {Pressable, StyleSheet, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {BLACK, colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

type TitleProps = {label: string; isOptional?: boolean; iconName?: string; onPress?: () => void};

/** Heads a section of a form. */
export function Title({label, isOptional = false, iconName, onPress}: TitleProps) {
  const text = useText();
  const content = (
    <>
      <CustomText type="H4" color={BLACK} accessibilityRole="header">
        {label}
      </CustomText>
      {isOptional && (
        <CustomText color={colors.TextUnselected}>
          {`(${text('Optional_new', 'Optional')})`}
        </CustomText>
      )}
      {iconName ? (
        <View style={styles.icon}>
          <Icon name={iconName} size={30} color={colors.TextUnselected} />
        </View>
      ) : null}
    </>
  );
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      {content}
    </Pressable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(6), paddingTop: hp(12)},
  icon: {marginStart: 'auto'},
});
