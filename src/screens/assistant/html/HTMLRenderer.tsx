import {useState} from 'react';
import {StyleSheet, type TextStyle, View} from 'react-native';

import {RichText} from '@/components/richText/RichText';
import {isRTL} from '@/device/direction';
import {useAfterScrolling} from '@/hooks/useAfterScrolling';
import {useText} from '@/hooks/useText';
import {hp, wp} from '@/utils/sizing';

import {SteadyPage} from './SteadyPage';
import {containsArabic, LINK, PICTURE_HEIGHT, textPage} from './textPage';

type Props = {
  text: string;
  isStreaming?: boolean;
  isAnimating?: boolean;
  style?: Pick<TextStyle, 'color'>;
  rtl?: boolean;
};

/**
 * An answer that came as markup. Nothing in it runs, so it cannot tell its height: the same text, drawn
 * by the app, keeps the room for it. It is seen until the page has come, which is costly to begin with.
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
  const hasRested = useAfterScrolling();
  const [hasPage, setHasPage] = useState(false);
  // The app would put the dots of such a list on its other side.
  const isHidden = hasPage || rtl !== isRTL();
  return (
    <View style={styles.card}>
      <View
        aria-hidden={isHidden}
        style={[
          styles.room,
          {paddingBottom: pictures * PICTURE_HEIGHT},
          isHidden && styles.unseen,
        ]}>
        <RichText html={markup} style={{...styles.letters, color}} tagsStyles={LINKS} />
      </View>
      {hasRested && (
        <SteadyPage
          html={textPage({text: markup, color, rtl, hasCursor: isStreaming || isAnimating})}
          title={text('assistant_answer', 'Answer')}
          onShown={() => setHasPage(true)}
        />
      )}
    </View>
  );
}

const LINKS = {a: {color: LINK}};

const styles = StyleSheet.create({
  card: {minWidth: wp(200), minHeight: hp(50)},
  room: {pointerEvents: 'none'},
  unseen: {opacity: 0},
  // Those of the page.
  letters: {fontFamily: 'System', fontSize: 16, lineHeight: 24},
});
