import {useEffect, useState} from 'react';
import {LayoutAnimation, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ButtonV2} from '@/components/buttons/ButtonV2';
import {CustomText} from '@/components/CustomText';
import {useCustomModal} from '@/components/feedback';
import {TopNavbarV3} from '@/components/headers/TopNavbarV3';
import {useText} from '@/hooks/useText';
import {CentredSpinner} from '@/screens/pearls/look/CentredSpinner';
import {pearlsTheme} from '@/screens/pearls/look/pearlsTheme';
import AnalyticService from '@/services/analytics/AnalyticService';
import {useAppSelector} from '@/store/hooks';
import {selectPearlsFaqs, selectPearlsLandingLoading} from '@/store/pearls/pearlsSelectors';
import {wp} from '@/utils/sizing';

import {FAQRow} from './FAQRow';

/** All questions about the club; one answer shows at a time. */
export default function PearlsFAQScreen() {
  const text = useText();
  const insets = useSafeAreaInsets();
  const {openContactSheet} = useCustomModal();
  const faqs = useAppSelector(selectPearlsFaqs);
  const isLoading = useAppSelector(selectPearlsLandingLoading);
  const [open, setOpen] = useState<number | null>(0);
  useEffect(() => {
    AnalyticService.recordEvent('loyalty_faq_viewed');
  }, []);

  const toggle = (place: number, question: string) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(place === open ? null : place);
    if (place !== open) {
      AnalyticService.recordEvent('loyalty_faq_expand_click', null, {question});
    }
  };
  const contact = () => {
    AnalyticService.recordEvent('loyalty_faq_contact_support_click');
    openContactSheet('pearls');
  };

  return (
    <View style={styles.page}>
      <TopNavbarV3 left="go_back" title={text('faqs', 'FAQs')} disableCurve disableShadow />
      {isLoading && faqs.length === 0 ? (
        <CentredSpinner />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {faqs.map((faq, place) => (
            <FAQRow
              key={`${faq.question}_${place}`}
              item={faq}
              isExpanded={place === open}
              isLast={place === faqs.length - 1}
              onToggle={() => toggle(place, faq.question)}
            />
          ))}
        </ScrollView>
      )}
      <View style={[styles.footer, {paddingBottom: insets.bottom + wp(16)}]}>
        <CustomText
          fontSize={wp(12)}
          lineHeight={wp(16)}
          textAlign="center"
          color={pearlsTheme.text_tertiary}
          style={styles.note}>
          {text(
            'pearls_contact_support_description',
            "Don't see a specific question or have another issue?",
          )}
        </CustomText>
        <ButtonV2 variant="surface_secondary" onPress={contact} style={styles.contact}>
          {text('contact_support', 'Contact Support')}
        </ButtonV2>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: pearlsTheme.surface},
  list: {padding: wp(16), paddingTop: wp(8)},
  footer: {alignItems: 'center', gap: wp(12), paddingTop: wp(12)},
  note: {maxWidth: wp(226)},
  contact: {height: wp(44), paddingVertical: 0, paddingHorizontal: wp(24)},
});
