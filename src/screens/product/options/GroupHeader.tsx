import {StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useVerticalTheme} from '@/components/theme/useVerticalTheme';
import {useText} from '@/hooks/useText';
import type {OptionGroup} from '@/records/productDetails';
import {selectionCount} from '@/utils/price/options';
import {wp} from '@/utils/sizing';

type Props = {group: OptionGroup; parentName?: string; progressLabel?: string};

/** A group's name; of a required one also how far its choice has come. */
export function GroupHeader({group, parentName, progressLabel}: Props) {
  const text = useText();
  const {theme} = useVerticalTheme();
  const {english_name, min_selection, free_selection} = group;
  const isRequired = min_selection !== 0;
  const count = selectionCount(group);
  const progress = count > min_selection ? count : `${count}  ${text('of', 'of')} ${min_selection}`;

  return (
    <View>
      <View style={styles.row}>
        <CustomText
          accessibilityRole="header"
          type={isRequired ? 'P1_BOLD' : 'H4'}
          color={theme.text.primary}
          style={isRequired ? styles.fill : styles.shrink}>
          {english_name}
        </CustomText>
        {isRequired ? (
          <ButtonV2
            size="xs"
            variant={count < min_selection ? 'error' : 'secondary'}
            accessibilityRole="text"
            focusable={false}
            style={styles.pill}>
            {progressLabel ?? `${progress} ${text('selected', 'Selected')}`}
          </ButtonV2>
        ) : group.showParentLabel && parentName ? (
          <CustomText type="P3_MEDIUM" color={theme.text.secondary}>{`(${parentName})`}</CustomText>
        ) : null}
      </View>
      {free_selection !== 0 && (
        <CustomText type="P3_MEDIUM" color={theme.text.secondary}>
          {`${free_selection} ${text('free_selection')}`}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  fill: {flex: 1},
  shrink: {flexShrink: 1},
  pill: {pointerEvents: 'none'},
});
