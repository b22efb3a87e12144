import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';

import {CustomText} from './CustomText';
import {Toggle} from './form/Toggle';
import {Icon} from './Icon';

export function IconBadge({name, color = colors.TextSelected}: {name: string; color?: string}) {
  return (
    <View style={styles.badge}>
      <Icon name={name} size={20} color={color} />
    </View>
  );
}

type RowProps = {
  icon: string;
  iconColor?: string;
  title: string;
  subtitle?: string;
  /** In place of the chevron of a row that can be pressed. */
  end?: ReactNode;
  onPress?: () => void;
};

export function OptionRow({icon, iconColor, title, subtitle, end, onPress}: RowProps) {
  const content = (
    <>
      <IconBadge name={icon} color={iconColor} />
      <View style={styles.texts}>
        <CustomText type="P2_MEDIUM" line={2}>
          {title}
        </CustomText>
        {subtitle ? (
          <CustomText type="P3" line={2} color={colors.TextUnselected}>
            {subtitle}
          </CustomText>
        ) : null}
      </View>
    </>
  );
  return (
    <View style={styles.row}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[title, subtitle].filter(Boolean).join(', ')}
          onPress={() => onPress()}
          style={[styles.row, styles.fill]}>
          {content}
          {!end && (
            <Icon name={isRTL() ? 'arrow-left-s' : 'arrow-right-s'} color={colors.graphic} />
          )}
        </Pressable>
      ) : (
        content
      )}
      {end}
    </View>
  );
}

type SwitchProps = Omit<RowProps, 'end' | 'onPress'> & {isOn: boolean; onToggle: () => void};

export function SwitchRow({isOn, onToggle, ...row}: SwitchProps) {
  return (
    <OptionRow
      {...row}
      end={
        <Toggle
          value={isOn}
          onValueChange={onToggle}
          arabic={isRTL()}
          accessibilityLabel={row.title}
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  fill: {flex: 1},
  texts: {flex: 1, gap: 2},
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.background,
  },
});
