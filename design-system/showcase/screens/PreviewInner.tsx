/*
 * Renders a navigation bar of the chosen variant over a short heading and hint, for use inside a
 * sheet or a page. The bar comes from renderNavBar, which gets the search text, its setter and
 * `onClose`, so this component holds the text while its parent decides what closing means.
 * Pressing the content below the bar dismisses the keyboard.
 */
import {useState} from 'react';
import {Keyboard, Pressable, StyleSheet, View} from 'react-native';

import {FixedText} from '../../components/base/FixedText';
import {textStyle} from '../../components/base/sides';
import {TopNavigation} from '../../components/nav-bar/TopNavigation';
import {useDeviceScheme} from '../../theme/deviceScheme';
import {semanticSpacing} from '../../tokens/spacing';
import {typography} from '../../tokens/typography';
import {colorMap} from '../colorMap';
import {type NavBarVariant, renderNavBar, type Sections} from './renderNavBar';

type PreviewInnerProps = {
  variant: NavBarVariant;
  context: 'sheet' | 'page';
  arabic: boolean;
  cfg: Sections;
  onClose: () => void;
};

/**
 * Looked up by context and then by language. Only the sheet hint mentions swiping down.
 */
const TEXTS = {
  sheet: {
    en: {heading: 'Sheet content', hint: 'Swipe down or tap back to close'},
    ar: {heading: 'محتوى الشريحة', hint: 'اسحب للأسفل أو اضغط رجوع للإغلاق'},
  },
  page: {
    en: {heading: 'Page content', hint: 'Tap back to close'},
    ar: {heading: 'محتوى الصفحة', hint: 'اضغط رجوع للإغلاق'},
  },
};

/** A bar as it looks in use, above some content; back and close work. */
export function PreviewInner({variant, context, arabic, cfg, onClose}: PreviewInnerProps) {
  // Reads the colours itself through the device scheme, since no `c` is passed in as it is to the
  // showcase screens.
  const c = colorMap(useDeviceScheme());
  // Kept here so the text survives changes of the other props; it starts empty again whenever the
  // preview is mounted anew.
  const [query, setQuery] = useState('');
  const locale = arabic ? 'ar' : 'en';
  const {heading, hint} = TEXTS[context][locale];

  return (
    <View style={styles.fill}>
      <TopNavigation context={context} arabic={arabic}>
        {renderNavBar(variant, arabic, query, setQuery, cfg, onClose)}
      </TopNavigation>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={Keyboard.dismiss}
        style={[styles.fill, styles.body]}>
        <FixedText
          style={[typography.title.section[locale], textStyle(arabic), {color: c['text/base']}]}>
          {heading}
        </FixedText>
        <FixedText
          style={[
            typography.bodyM.regular[locale],
            textStyle(arabic),
            {color: c['text/secondary']},
          ]}>
          {hint}
        </FixedText>
      </Pressable>
    </View>
  );
}

/**
 * `fill` is used on the outer view and again on the pressable content, which makes the content
 * take all the height the bar leaves, so a tap on the empty part dismisses the keyboard too.
 */
const styles = StyleSheet.create({
  fill: {flex: 1},
  body: {padding: semanticSpacing.layout.s, gap: semanticSpacing.component.xs},
});
