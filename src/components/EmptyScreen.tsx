import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import Button from '@/components/buttons/Button';
import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import {SafeAreaLayout} from '@/components/SafeAreaLayout';
import {StateBlock, StateIcon} from '@/components/StateBlock';
import {typography} from '@/components/theme';
import {BLACK, colors, SECONDARY, WHITE} from '@/constants/palette';
import {useText} from '@/hooks/useText';
import type {Empty} from '@/records/common';
import {hp, SCREEN_WIDTH, wp} from '@/utils/sizing';

type Props = {
  /** The server's words and picture for this list. */
  placeholderObject?: Partial<Empty>;
  /** Stands in for the picture, where the server sends none. */
  icon?: string;
  onPrimaryClicked?: () => void;
  onSecondaryClicked?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** What a list or a screen shows when it has nothing to show. */
export function EmptyScreen({
  placeholderObject = {},
  icon,
  onPrimaryClicked,
  onSecondaryClicked,
  containerStyle,
}: Props) {
  const text = useText();
  const {image, title = text('menu_nothing_found', 'Nothing Found'), message} = placeholderObject;
  const {show_primary_btn, primary_btn_text, show_secondary_btn, secondary_btn_text} =
    placeholderObject;
  return (
    <SafeAreaLayout edges={['bottom']} containerSyles={[styles.container, containerStyle]}>
      <View style={styles.block}>
        {image ? <Picture source={image} resizeMode="contain" style={styles.picture} /> : null}
        {!image && icon ? <StateIcon name={icon} /> : null}
        <CustomText type="H4" color={BLACK} textAlign="center" accessibilityRole="header">
          {title}
        </CustomText>
        <CustomText
          type="P2_MEDIUM"
          color={colors.TextUnselected}
          textAlign="center"
          style={styles.message}>
          {message}
        </CustomText>
      </View>
      <View style={styles.buttons}>
        {show_primary_btn && onPrimaryClicked && (
          <Button
            text={primary_btn_text ?? ''}
            onPress={onPrimaryClicked}
            style={[styles.pill, styles.primary]}
            textStyle={styles.primaryLabel}
          />
        )}
        {show_secondary_btn && onSecondaryClicked && (
          <Button
            text={secondary_btn_text ?? ''}
            onPress={onSecondaryClicked}
            style={styles.pill}
            textStyle={styles.secondaryLabel}
          />
        )}
      </View>
    </SafeAreaLayout>
  );
}

type OwnWords = {
  icon: string;
  title: string;
  /** How this fills. */
  message?: string;
  /** The button that leads there. */
  action?: {label: string; onPress: () => void};
  containerStyle?: StyleProp<ViewStyle>;
};

/** The same in the app's own words, on the ground of its page. */
export const NothingHere = ({action, containerStyle, ...words}: OwnWords) => (
  <View style={[styles.ownWords, containerStyle]}>
    <StateBlock {...words}>
      {action && (
        <ButtonV2 size="medium" onPress={action.onPress} style={styles.action}>
          {action.label}
        </ButtonV2>
      )}
    </StateBlock>
  </View>
);

const SIDE = SCREEN_WIDTH / 1.8;

const styles = StyleSheet.create({
  container: {flex: 1, justifyContent: 'center', paddingBottom: 15, backgroundColor: WHITE},
  ownWords: {flex: 1},
  action: {minWidth: wp(160), marginTop: hp(12)},
  block: {alignItems: 'center', marginBottom: 20},
  picture: {width: SIDE, height: SIDE},
  message: {margin: 10},
  buttons: {alignItems: 'center'},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: wp(32),
    minHeight: wp(32),
    paddingVertical: 0,
    paddingHorizontal: 16,
    borderRadius: wp(16),
    overflow: 'hidden',
    backgroundColor: colors.transparent,
  },
  primary: {backgroundColor: colors.ListItemBG},
  primaryLabel: {...typography.P2_MEDIUM, color: BLACK, textAlign: 'center'},
  secondaryLabel: {color: SECONDARY, textAlign: 'center'},
});
