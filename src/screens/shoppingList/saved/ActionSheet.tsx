import {
  BlurFill,
  type ColorKey,
  semanticCornerRadius,
  semanticSize,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {Fragment, type Ref, useEffect, useImperativeHandle, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {Icon} from '@/components/Icon';
import {useDismissal} from '@/components/sheet/openSheets';
import {shadows} from '@/components/theme/shadows';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {isRTL} from '@/device/direction';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

const MOTION = {duration: 200};
/** Dense enough to read the rows over the list's title. */
const FROST = 'rgba(255, 255, 255, 0.96)';
const RADIUS = semanticCornerRadius.container.xl;

/** From the top and from the edge where a line ends. */
type Anchor = {top?: number; right?: number};
export type ActionSheetHandle = {open: (anchor?: Anchor) => void; close: () => void};

type Row = {label: string; icon: string; size?: number; color?: ColorKey; onPress?: () => void};

function Cell({label, icon, size = semanticSize.icon.s, color = 'text/base', onPress}: Row) {
  const {colors} = useDesignSystem();
  return (
    <Pressable
      accessibilityRole="menuitem"
      hitSlop={12}
      onPress={onPress}
      style={({pressed}) => [styles.cell, pressed && styles.pressed]}>
      <TokenText type={typography.bodyM.medium} color={color}>
        {label}
      </TokenText>
      <Icon name={icon} size={size} color={colors[color]} />
    </Pressable>
  );
}

type Props = Partial<
  Record<'onEdit' | 'onEditList' | 'onShare' | 'onAddItem' | 'onDelete', () => void>
> & {ref: Ref<ActionSheetHandle>; hideEditList?: boolean};

/** The menu of a saved list. Make it the page's last child. */
export function ActionSheet({ref, hideEditList, ...handlers}: Props) {
  const text = useText();
  const {colors} = useDesignSystem();
  const [isOpen, setOpen] = useState(false);
  /** It stays drawn while it fades out. */
  const [isDrawn, setDrawn] = useState(false);
  const [anchor, setAnchor] = useState<Anchor>();
  const close = () => setOpen(false);
  useDismissal(isOpen, close);
  useImperativeHandle(ref, () => ({
    open(place) {
      setAnchor(place);
      setDrawn(true);
      setOpen(was => !was);
    },
    close,
  }));

  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(isOpen ? 1 : 0, MOTION));
    const fading = setTimeout(() => setDrawn(isOpen), MOTION.duration);
    return () => clearTimeout(fading);
  }, [isOpen, shown]);
  const growth = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{scale: 0.75 + 0.25 * shown.get()}],
  }));

  const editList = {label: text('edit_list', 'Edit list'), icon: 'list-check'};
  const shareList = {
    label: text('share_list', 'Share List'),
    icon: 'upload-line',
    size: semanticSize.icon.m,
  };
  const rows: Row[] = [
    {label: text('edit_name', 'Edit name'), icon: 'pencil-line', onPress: handlers.onEdit},
    ...(hideEditList ? [] : [{...editList, onPress: handlers.onEditList}]),
    ...(handlers.onShare ? [{...shareList, onPress: handlers.onShare}] : []),
    {
      label: text('add_item_to_list', 'Add item to list'),
      icon: 'add-line',
      onPress: handlers.onAddItem,
    },
    {
      label: text('delete_list', 'Delete List'),
      icon: 'delete-bin-line',
      color: 'text/tag-bestseller',
      onPress: handlers.onDelete,
    },
  ];
  const place = {top: anchor?.top || hp(90), end: anchor?.right || wp(16)};

  if (!isOpen && !isDrawn) {
    return null;
  }
  return (
    <View
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={StyleSheet.absoluteFill}>
      <Pressable accessible={false} tabIndex={-1} onPress={close} style={StyleSheet.absoluteFill} />
      <Animated.View
        accessibilityRole="menu"
        style={[styles.card, place, {borderColor: colors['surface/base']}, growth]}>
        <BlurFill type="light" tint={FROST} plainColor="white" radius={RADIUS} />
        {rows.map((row, index) => (
          <Fragment key={row.icon}>
            {index > 0 && (
              <View style={[styles.line, {backgroundColor: colors['border/subtle']}]} />
            )}
            <Cell
              {...row}
              onPress={() => {
                close();
                row.onPress?.();
              }}
            />
          </Fragment>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    width: 250,
    paddingHorizontal: semanticSpacing.layout.s,
    paddingVertical: 10,
    borderRadius: RADIUS,
    borderWidth: 2,
    overflow: 'hidden',
    transformOrigin: isRTL() ? 'top left' : 'top right',
    backgroundColor: 'rgba(0, 0, 0, 0.01)',
    ...shadows.floating,
  },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 6,
    paddingVertical: 10,
  },
  pressed: {opacity: 0.8, transform: [{scale: 0.98}]},
  line: {height: StyleSheet.hairlineWidth, marginHorizontal: 8, marginVertical: 10},
});
