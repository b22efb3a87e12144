import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {Picture} from '@/components/Picture';
import type {TypeName} from '@/components/theme';
import {colors} from '@/constants/palette';
import {isRTL} from '@/device/direction';
import type {OnTimeAssuranceData as Page} from '@/records/routes/onTime';
import {wp} from '@/utils/sizing';

import {onTimeImages} from './onTimeImages';

const QUIET = {type: 'P3_MEDIUM', color: colors.TextUnselected} as const;

type CardProps = {
  icon: number;
  words?: {title: string; paragraph?: string};
  titleType?: TypeName;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const Card = ({icon, words, titleType = 'P1_SB', style, children}: CardProps) => (
  <View style={[styles.card, style]}>
    <View style={styles.heading}>
      <Picture source={icon} style={styles.icon} />
      <CustomText type={titleType} accessibilityRole="header" style={styles.fill}>
        {words?.title}
      </CustomText>
    </View>
    {words?.paragraph ? <CustomText {...QUIET}>{words.paragraph}</CustomText> : null}
    {children}
  </View>
);

const TileTexts = ({title, subtitle}: {title?: string; subtitle?: string}) => (
  <View style={styles.tileTexts}>
    <CustomText type="P2_MEDIUM">{title}</CustomText>
    <CustomText {...QUIET}>{subtitle}</CustomText>
  </View>
);

type InfoProps = Pick<Page, 'info'> & {containerStyle?: StyleProp<ViewStyle>};

export const OnTimeInfo = ({info, containerStyle}: InfoProps) => (
  <Card icon={onTimeImages.shield} words={info} style={containerStyle} />
);

export const HowItWorks = ({how_it_works}: Pick<Page, 'how_it_works'>) => (
  <Card icon={onTimeImages.voucher} words={how_it_works}>
    <View style={styles.table}>
      {how_it_works?.list.map(({label, value}, index, rows) => (
        <View key={index} style={[styles.tableRow, index < rows.length - 1 && styles.ruled]}>
          <CustomText {...QUIET} style={styles.fill}>
            {label}
          </CustomText>
          <CustomText {...QUIET} type="P3_BOLD">
            {value}
          </CustomText>
        </View>
      ))}
    </View>
  </Card>
);

export const WhereItWorks = ({where_it_works}: Pick<Page, 'where_it_works'>) => (
  <Card icon={onTimeImages.whereItWorks} words={where_it_works}>
    <View style={styles.tiles}>
      {where_it_works?.list.map(({icon, title, subtitle}, index) => (
        <View key={index} style={styles.tile}>
          <Picture source={icon} resizeMode="contain" style={styles.tileIcon} />
          <TileTexts title={title} subtitle={subtitle} />
        </View>
      ))}
    </View>
  </Card>
);

type TermsProps = Pick<Page, 'terms_and_conditions'> & {onTermsPress: () => void};

export const OntimeTnC = ({terms_and_conditions: terms, onTermsPress}: TermsProps) => (
  <Card icon={onTimeImages.terms} words={terms} titleType="P1_BOLD">
    <View style={styles.conditions}>
      {terms?.list.map((condition, index) => (
        <View key={index} style={styles.condition}>
          <View style={styles.dot} />
          <CustomText {...QUIET} style={styles.fill}>
            {condition}
          </CustomText>
        </View>
      ))}
    </View>
    <TouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.7}
      onPress={onTermsPress}
      style={styles.tile}>
      <TileTexts title={terms?.linkButton?.title} subtitle={terms?.linkButton?.subtitle} />
      {/* Left to right, or Arabic text would mirror the sign back. */}
      <CustomText {...QUIET} aria-hidden type="P3_BOLD" style={styles.chevron}>
        {isRTL() ? '‹' : '›'}
      </CustomText>
    </TouchableOpacity>
  </Card>
);

const styles = StyleSheet.create({
  fill: {flex: 1},
  card: {gap: wp(12), padding: wp(16), borderRadius: wp(24), backgroundColor: colors.white},
  heading: {flexDirection: 'row', alignItems: 'center', gap: wp(8)},
  icon: {width: wp(32), height: wp(32)},
  table: {gap: wp(8)},
  tableRow: {flexDirection: 'row', gap: wp(12), paddingTop: wp(12)},
  ruled: {paddingBottom: wp(12), borderBottomWidth: wp(1), borderColor: colors.border},
  tiles: {gap: 16},
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: wp(60),
    paddingHorizontal: wp(16),
    borderRadius: wp(16),
    backgroundColor: colors.background,
  },
  tileIcon: {width: wp(36), height: wp(36)},
  tileTexts: {flex: 1, gap: wp(2)},
  conditions: {gap: wp(4), marginBottom: wp(12)},
  condition: {flexDirection: 'row', gap: wp(12)},
  dot: {
    width: wp(6),
    height: wp(6),
    marginTop: wp(6),
    borderRadius: wp(3),
    backgroundColor: colors.TextUnselected,
  },
  chevron: {writingDirection: 'ltr'},
});
