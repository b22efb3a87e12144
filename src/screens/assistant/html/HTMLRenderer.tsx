import {StyleSheet, type TextStyle, View} from 'react-native';

import {RichText} from '@/components/richText/RichText';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {SteadyPage} from './SteadyPage';
import {containsArabic, PICTURE_HEIGHT, textPage} from './textPage';

type Props = {
  text: string;
  isStreaming?: boolean;
  isAnimating?: boolean;
  style?: Pick<TextStyle, 'color'>;
  rtl?: boolean;
};

/**
 * An answer that came as markup. Nothing in it runs, so it cannot tell its height: the same text, drawn
 * unseen by the app, keeps the room for it.
 */
export function HTMLRenderer({
  text: markup,
  isStreaming = false,
  isAnimating = false,
  style,
  rtl = containsArabic(markup),
}: Props) {
  const text = useText();
  const pictures = markup.match(/<img\b/gi)?.length ?? 0;
  const color = typeof style?.color === 'string' ? style.color : undefined;
  return (
    <View style={styles.card}>
      <View aria-hidden style={[styles.unseen, {paddingBottom: pictures * PICTURE_HEIGHT}]}>
        <RichText html={markup} style={styles.letters} />
      </View>
      <SteadyPage
        html={textPage({text: markup, color, rtl, hasCursor: isStreaming || isAnimating})}
        title={text('assistant_answer', 'Answer')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {minWidth: wp(200), minHeight: hp(50)},
  unseen: {opacity: 0, pointerEvents: 'none'},
  // Those of the page.
  letters: {fontFamily: 'System', fontSize: 16, lineHeight: 24},
});
