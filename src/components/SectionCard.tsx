import type {ReactNode} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

import {SCREEN_WIDTH, wp} from '@/utils/sizing';

import {CustomText} from './CustomText';
import {ChevronPill, CloseCorner, SeeAllPill} from './SectionCardButtons';
import {typography} from './theme/typography';

type Props = {
  title?: string;
  titleAlign?: 'left' | 'center' | 'right';
  titleStyle?: StyleProp<TextStyle>;
  titleContainerStyle?: StyleProp<ViewStyle>;
  description?: string;
  descriptionStyle?: StyleProp<TextStyle>;
  /** The "See All" pill. */
  showMore?: boolean;
  /** The pill with a chevron only. */
  showMoreV2?: boolean;
  onSeeAllClicked?: () => void;
  showClose?: boolean;
  onCloseClicked?: () => void;
  onPress?: () => void;
  /** The content runs to the card's edges. */
  fullFlow?: boolean;
  isRounded?: boolean;
  backgroundColor?: string;
  rowGap?: number;
  columnGap?: number;
  noVerticalMargin?: boolean;
  /** When false, `style` alone shapes the card. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the title's row. */
  subStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The white card that holds one section of a page. */
export function SectionCard({
  title = '',
  titleAlign = 'center',
  titleStyle,
  titleContainerStyle,
  description,
  descriptionStyle,
  showMore = false,
  showMoreV2 = false,
  onSeeAllClicked,
  showClose = false,
  onCloseClicked,
  onPress,
  fullFlow = false,
  isRounded = true,
  backgroundColor,
  rowGap = 0,
  columnGap = 0,
  noVerticalMargin = false,
  isActive = true,
  style,
  subStyle,
  children,
}: Props) {
  const hasTitleRow = title !== '' || showMore || showMoreV2 || showClose;
  const pillStyle = fullFlow && styles.pillInFullFlow;
  const card = [
    isActive && [
      styles.card,
      noVerticalMargin && styles.flat,
      fullFlow && styles.fullFlow,
      {backgroundColor: backgroundColor || '#fff', rowGap, columnGap},
      isRounded && styles.rounded,
    ],
    style,
  ];
  const content = (
    <>
      {hasTitleRow && (
        <View style={[styles.titleRow, subStyle]}>
          {title !== '' && (
            <View
              style={[
                styles.titleBox,
                titleContainerStyle,
                noVerticalMargin && styles.noVerticalPadding,
              ]}>
              <CustomText
                type="AEONIK_BLACK"
                lineHeight={wp(25)}
                textAlign={titleAlign}
                accessibilityRole="header"
                style={[
                  styles.title,
                  showClose && titleAlign === 'center' && styles.besideClose,
                  titleStyle,
                ]}>
                {title}
              </CustomText>
            </View>
          )}
          {showMoreV2 && <ChevronPill of={title} onPress={onSeeAllClicked} style={pillStyle} />}
          {showMore && <SeeAllPill of={title} onPress={onSeeAllClicked} style={pillStyle} />}
          {showClose && <CloseCorner of={title} onPress={onCloseClicked} />}
        </View>
      )}
      {description ? (
        <CustomText
          color="#697284"
          style={[styles.description, fullFlow && styles.descriptionInFullFlow, descriptionStyle]}>
          {description}
        </CustomText>
      ) : null}
      {children}
    </>
  );
  return onPress ? (
    <Pressable onPress={onPress} style={card}>
      {content}
    </Pressable>
  ) : (
    <View style={card}>{content}</View>
  );
}

const styles = StyleSheet.create({
  card: {marginBottom: 4, paddingVertical: 16, paddingHorizontal: 16},
  flat: {marginBottom: 0, paddingVertical: 0},
  fullFlow: {paddingHorizontal: 0},
  rounded: {borderRadius: wp(24)},
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: wp(4),
  },
  titleBox: {flexGrow: 1, flexShrink: 1, maxWidth: SCREEN_WIDTH * 0.8, padding: 12},
  title: {fontSize: typography.H4.fontSize},
  noVerticalPadding: {paddingVertical: 0},
  besideClose: {paddingStart: 40},
  pillInFullFlow: {marginEnd: wp(12)},
  description: {marginBottom: wp(6), paddingHorizontal: wp(2)},
  descriptionInFullFlow: {paddingHorizontal: wp(12)},
});
