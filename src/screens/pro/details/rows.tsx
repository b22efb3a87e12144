import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Icon} from '@/components/Icon';
import {Tag} from '@/components/Tag';
import {colors} from '@/constants/palette';
import {useText} from '@/hooks/useText';

const Texts = ({title, body}: {title?: string; body?: string}) => (
  <View style={styles.texts}>
    {title ? <CustomText type="P2_MEDIUM">{title}</CustomText> : null}
    {body ? (
      <CustomText type="P3" color={colors.TextUnselected}>
        {body}
      </CustomText>
    ) : null}
  </View>
);

type DetailProps = {
  title: string;
  body: string;
  /** A pill, where there is no button. */
  action?: string;
  Button?: ReactNode;
};

export const PlanDetailCard = ({title, body, action, Button}: DetailProps) => (
  <View style={styles.row}>
    <Texts title={title} body={body} />
    {Button ?? (action ? <Tag tone="dark" label={action} style={styles.tag} /> : null)}
  </View>
);

type CardProps = {
  title?: string;
  body?: string;
  icon: string;
  color?: string;
  EndIcon?: ReactNode;
  onPress?: () => void;
};

export const Card = ({
  title,
  body,
  icon,
  color = colors.app.pro.main,
  EndIcon,
  onPress,
}: CardProps) => (
  <Pressable
    accessibilityRole={onPress && 'button'}
    disabled={!onPress}
    onPress={onPress}
    style={styles.row}>
    <Tile icon={icon} color={color} />
    <Texts title={title} body={body} />
    {EndIcon}
  </Pressable>
);

const Tile = ({icon, color}: {icon: string; color: string}) => (
  <View style={styles.tile}>
    <Icon name={icon} size={22} color={color} />
  </View>
);

type MemberProps = {
  title: string;
  subtitle: string;
  ButtonType?: 'invite' | 'remove';
  onPress?: () => void;
};

export function MemberCard({title, subtitle, ButtonType, onPress}: MemberProps) {
  const text = useText();
  const isRemove = ButtonType === 'remove';
  const label = isRemove ? text('remove', 'Remove') : text('invite', 'Invite');
  return (
    <View style={styles.row}>
      <Tile
        icon={ButtonType === 'invite' ? 'ri-user-add-line' : 'ri-user-line'}
        color={colors.app.pro.main}
      />
      <Texts title={title} body={subtitle} />
      {ButtonType && (
        <ButtonV2
          size="xs"
          variant={isRemove ? 'secondary' : 'pro'}
          accessibilityLabel={isRemove ? `${label}: ${title}` : label}
          onPress={onPress}>
          {label}
        </ButtonV2>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48},
  texts: {flex: 1, gap: 2},
  tag: {alignSelf: 'center'},
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: colors.background,
  },
});
