import {Fragment, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useText} from '@/hooks/useText';
import type {PearlFaq} from '@/records/pearls';
import {PearlsCustomerSupport} from '@/screens/pearls/hub/PearlsCustomerSupport';
import {useOpenFromHub} from '@/screens/pearls/hub/useOpenFromHub';
import {ForwardChevron} from '@/screens/pearls/look/ForwardChevron';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {
  selectPearlsFaqs,
  selectPearlsLevels,
  selectPearlsTermsAndConditions,
  selectTierInView,
} from '@/store/pearls/pearlsSelectors';
import {hp, wp} from '@/utils/sizing';

import {FaqItem} from './FaqItem';
import {SectionTitle} from './SectionTitle';

const PREVIEWED = 3;
const FROM_HERE = {source: 'actions_menu'};

const Divider = () => <View style={styles.divider} />;

const Item = ({title, onPress}: {title: string; onPress: () => void}) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    hitSlop={10}
    onPress={onPress}
    style={styles.link}>
    <CustomText type="AEONIK_BOLD" fontSize={wp(16)} lineHeight={wp(20)} color={pearlsTheme.text}>
      {title}
    </CustomText>
    <ForwardChevron width={wp(12)} />
  </TouchableOpacity>
);

function Questions({faqs, onViewAll}: {faqs: PearlFaq[]; onViewAll: () => void}) {
  const text = useText();
  const [expanded, setExpanded] = useState<number>();
  const toggle = (index: number, question: string) => {
    setExpanded(index === expanded ? undefined : index);
    if (index !== expanded) {
      AnalyticService.recordEvent('loyalty_hub_faq_expand_click', null, {question});
    }
  };
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <SectionTitle>{text('faqs', 'FAQs')}</SectionTitle>
      </View>
      {faqs.slice(0, PREVIEWED).map(({question, answer}, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider />}
          <FaqItem
            title={question}
            answer={answer}
            isActive={index === expanded}
            onPress={() => toggle(index, question)}
          />
        </Fragment>
      ))}
      {faqs.length > PREVIEWED && (
        <ButtonV2 variant="default" size="small" onPress={onViewAll} style={styles.viewAll}>
          {text('view_all', 'View All')}
        </ButtonV2>
      )}
    </View>
  );
}

/** The end of the hub: the first questions, the club's other pages, and support. */
export function Actions() {
  const text = useText();
  const open = useOpenFromHub();
  const faqs = useAppSelector(selectPearlsFaqs);
  const terms = useAppSelector(selectPearlsTermsAndConditions);
  const hasLevels = useAppSelector(state => Boolean(selectPearlsLevels(state)?.tiers.length));
  const tierInView = useAppSelector(selectTierInView);
  return (
    <>
      {faqs.length > 0 && (
        // The key folds an open answer away when the pager moves.
        <Questions
          key={tierInView}
          faqs={faqs}
          onViewAll={() => open('PEARL_FAQ_Screen', 'loyalty_hub_faq_view_all_click', FROM_HERE)}
        />
      )}
      {terms ? (
        <Item
          title={text('how_it_works', 'How it works')}
          onPress={() => open('PEARL_HOW_IT_WORKS', 'loyalty_hub_how_it_works_click', FROM_HERE)}
        />
      ) : null}
      {hasLevels && (
        <>
          <Divider />
          <Item
            title={text('levels_and_benefits', 'Levels & Benefits')}
            onPress={() => open('PEARL_Level_Screen', 'loyalty_hub_levels_click', FROM_HERE)}
          />
        </>
      )}
      <Divider />
      <Item
        title={text('pearl_history', 'Dudir History')}
        onPress={() => open('Pearls_History', 'loyalty_hub_history_click', FROM_HERE)}
      />
      <PearlsCustomerSupport />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: wp(16),
    marginVertical: hp(16),
    paddingTop: hp(16),
    borderRadius: wp(32),
    backgroundColor: pearlsTheme.surface,
  },
  title: {paddingHorizontal: wp(16)},
  viewAll: {margin: hp(16), borderWidth: 1, borderColor: pearlsTheme.surface_tertiary},
  divider: {
    height: StyleSheet.hairlineWidth,
    marginHorizontal: wp(16),
    backgroundColor: pearlsTheme.surface_tertiary,
  },
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: wp(16),
    paddingVertical: hp(20),
  },
});
