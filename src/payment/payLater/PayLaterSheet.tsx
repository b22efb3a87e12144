import {
  ButtonSecondary,
  semanticCornerRadius,
  semanticSpacing,
  typography,
} from '@brevant/design-system';
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {Sheet} from '@/components/Sheet';
import {useDesignSystem} from '@/components/theme/useDesignSystem';
import {TokenText} from '@/components/TokenText';
import {openOutside} from '@/device/links';
import {useText} from '@/hooks/useText';

import {PayLaterIcon} from './PayLaterIcon';
import type {PayLaterSheetInfo} from './payLaterRules';

export type PayLaterSheetHandle = {open: () => void; close: () => void};

const BODY = {type: typography.bodyS.regular, color: 'text/secondary'} as const;

/** The payment steps and the terms. */
export function PayLaterSheet({
  data,
  ref,
}: {
  data?: PayLaterSheetInfo;
  ref: Ref<PayLaterSheetHandle>;
}) {
  const text = useText();
  const {colors, isArabic} = useDesignSystem();
  const {bottom} = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({open: () => setOpen(Boolean(data)), close}));
  if (!data) {
    return null;
  }
  return (
    <Sheet
      isOpen={isOpen}
      onClose={close}
      label={data.title}
      handleColor={colors['overlay/s-inverse']}
      backgroundColor={colors['surface/base']}
      cornerRadius={semanticCornerRadius.component['3xl']}>
      <View style={[styles.content, {paddingBottom: Math.max(bottom, semanticSpacing.layout.s)}]}>
        <Steps {...data} />
        <Terms {...data} />
        <ButtonSecondary
          label={data.button_text || text('pay_later_close', 'Got it')}
          size="lg"
          fullWidth
          arabic={isArabic}
          onPress={close}
        />
      </View>
    </Sheet>
  );
}

function Steps({icon, title, schedule}: PayLaterSheetInfo) {
  const {colors} = useDesignSystem();
  return (
    <View style={[styles.card, {backgroundColor: colors['surface/secondary']}]}>
      <View style={styles.heading}>
        <PayLaterIcon uri={icon} size={44} />
        <TokenText type={typography.bodyL.bold} accessibilityRole="header" style={styles.shrinks}>
          {title}
        </TokenText>
      </View>
      {schedule.length > 0 && (
        <View style={styles.row}>
          {schedule.map(({label, value}, index) => (
            <View key={index} style={styles.step}>
              <View
                style={[
                  styles.bar,
                  {
                    backgroundColor:
                      colors[index === 0 ? 'surface/brand-base' : 'surface/tertiary'],
                  },
                ]}
              />
              {label ? (
                <TokenText type={typography.bodyS.bold} isCentred>
                  {label}
                </TokenText>
              ) : null}
              {value ? (
                <TokenText
                  type={typography.caption.regular}
                  color="text/secondary"
                  isCentred
                  style={styles.value}>
                  {value}
                </TokenText>
              ) : null}
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

function Terms({terms_title, terms, footer}: PayLaterSheetInfo) {
  const {text, link_text, link_url} = footer ?? {};
  return (
    <View style={styles.terms}>
      {terms_title ? <TokenText type={typography.bodyL.accent}>{terms_title}</TokenText> : null}
      {terms.map((term, index) => (
        <View key={index} style={styles.row}>
          <TokenText {...BODY}>•</TokenText>
          <TokenText {...BODY} style={styles.shrinks}>
            {term}
          </TokenText>
        </View>
      ))}
      {text || link_text ? (
        <TokenText {...BODY}>
          {text && link_text ? `${text} ` : text}
          {link_text ? (
            <TokenText
              {...BODY}
              color="text/brand"
              accessibilityRole="link"
              onPress={() => link_url && void openOutside(link_url)}
              style={styles.link}>
              {link_text}
            </TokenText>
          ) : null}
          .
        </TokenText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  content: {gap: 24, paddingTop: 8, paddingHorizontal: 16},
  card: {gap: 20, padding: 16, borderRadius: semanticCornerRadius.component['2,5xl']},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12},
  row: {flexDirection: 'row', gap: 8},
  step: {flex: 1, gap: 4},
  bar: {height: 8, marginBottom: 4, borderRadius: 4},
  value: {lineHeight: 14},
  terms: {gap: 8},
  shrinks: {flexShrink: 1},
  link: {textDecorationLine: 'underline'},
});
