/*
 * Shows the badges side by side in titled sections. There is nothing to set here, so `Playground`
 * gets a stage and no rows of controls; the language comes in as a prop and is passed on to the
 * badges that take it.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {BadgeIcon} from '../../components/badge/BadgeIcon';
import {BadgePill} from '../../components/badge/BadgePill';
import {BadgePrime} from '../../components/badge/BadgePrime';
import {BadgeText} from '../../components/badge/BadgeText';
import type {ColorTable} from '../../tokens/colors';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {FrameText} from '../controls/FrameText';
import {Playground} from '../Playground';
import type {ScreenProps} from '../screen';

/**
 * `as const` keeps the literal names, so the compiler can check each one against the `type` of its
 * badge. As plain strings they would lose that check. The names also serve as keys and must not
 * repeat within a list.
 */
const PILLS = ['qarDiscount', 'percentageDiscount', 'freeDelivery', 'new', '24/7', 'ad'] as const;
const TEXTS = ['bestseller', 'exclusive', 'new', 'left', 'buy1Get1', 'bought'] as const;
const ICONS = ['freeDelivery', 'pro', 'proFreeDelivery'] as const;

/**
 * The dense icon is written out by hand because the list varies nothing but `type`. `BadgePrime`
 * gets a size and no language.
 */
export function BadgeScreen({c, arabic}: ScreenProps) {
  return (
    <Playground
      c={c}
      stage={
        <View style={styles.gallery}>
          <Section title="BadgePill" c={c}>
            {PILLS.map(type => (
              <BadgePill key={type} type={type} arabic={arabic} />
            ))}
          </Section>
          <Section title="BadgeText" c={c}>
            {TEXTS.map(type => (
              <BadgeText key={type} type={type} arabic={arabic} />
            ))}
          </Section>
          <Section title="BadgeIcon" c={c}>
            {ICONS.map(type => (
              <BadgeIcon key={type} type={type} arabic={arabic} />
            ))}
            <BadgeIcon dense type="pro" arabic={arabic} />
          </Section>
          <Section title="BadgePrime" c={c}>
            <BadgePrime size="default" />
            <BadgePrime size="small" />
          </Section>
        </View>
      }
    />
  );
}
// `Screen` asks for a title on the component itself; without this line the entry in `GROUPS` would
// not compile. The list and the header both show it.
BadgeScreen.title = 'Badge';

type SectionProps = {title: string; c: ColorTable; children: ReactNode};

function Section({title, c, children}: SectionProps) {
  return (
    <View style={styles.section}>
      <FrameText c={c} type={typography.bodyS.bold} color="text/secondary">
        {title}
      </FrameText>
      <View style={styles.variants}>{children}</View>
    </View>
  );
}

/**
 * `gallery` stretches to the width of the stage, which gives the rows of variants an edge to wrap
 * at.
 */
const styles = StyleSheet.create({
  gallery: {alignSelf: 'stretch', gap: semanticSpacing.layout.m},
  section: {gap: semanticSpacing.component.s},
  variants: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: semanticSpacing.component.xs,
  },
});
