import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import {haptic} from '@/device/haptics';
import {wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {Toggle} from './form/Toggle';
import {type Drawing, Icon, IconOrDrawing} from './Icon';

const FORWARD = isRTL() ? 'arrow-left-s' : 'arrow-right-s';

type BadgeProps = {name: string | Drawing; color?: string; ground?: string};

/** An icon on a pale disc, at the start of a row. */
export function IconBadge({name, color = colors.TextSelected, ground}: BadgeProps) {
  return (
    <View style={[styles.badge, ground !== undefined && {backgroundColor: ground}]}>
      <IconOrDrawing icon={name} size={wp(20)} color={color} />
    </View>
  );
}

type RowProps = {
  icon?: string | Drawing;
  iconColor?: string;
  /** Of the disc behind the icon. */
  iconGround?: string;
  /** In place of the icon: a picture or a logo. */
  lead?: ReactNode;
  title: string;
  subtitle?: string;
  /** What is set at present, before the chevron. */
  value?: string;
  /** In place of the chevron of a row that can be pressed. */
  end?: ReactNode;
  /** A press does something at once and leads nowhere: the row has no chevron. */
  isAction?: boolean;
  /** Deletes or ends something. */
  isDanger?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row of a card or a sheet: it tells something, or leads on. Its card gives it the margins. */
export function OptionRow(props: RowProps) {
  const {icon, iconGround, lead, title, subtitle, value, end, isAction, isDanger, onPress} = props;
  const ink = isDanger ? colors.red.tag : colors.TextSelected;
  const content = (
    <>
      {lead ??
        (icon ? (
          <IconBadge name={icon} color={props.iconColor ?? ink} ground={iconGround} />
        ) : null)}
      <View style={styles.texts}>
        <CustomText type="P1_MEDIUM" line={2} color={ink}>
          {title}
        </CustomText>
        {subtitle ? (
          <CustomText type="P2" line={2} color={colors.TextUnselected}>
            {subtitle}
          </CustomText>
        ) : null}
      </View>
      {value ? (
        <CustomText line={1} color={colors.TextUnselected} style={styles.value}>
          {value}
        </CustomText>
      ) : null}
    </>
  );
  return (
    <View style={[styles.row, props.style]}>
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={[title, subtitle, value].filter(Boolean).join(', ')}
          onPress={() => {
            haptic('impactLight');
            onPress();
          }}
          style={({pressed}) => [styles.row, styles.fill, pressed && styles.pressed]}>
          {content}
          {!end && !isAction && <Icon name={FORWARD} size={wp(20)} color={colors.graphic} />}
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
  row: {flexDirection: 'row', alignItems: 'center', gap: wp(12), minHeight: wp(44)},
  fill: {flex: 1},
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  value: {flexShrink: 1, maxWidth: '45%'},
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: wp(40),
    height: wp(40),
    borderRadius: wp(20),
    backgroundColor: colors.background,
  },
});
