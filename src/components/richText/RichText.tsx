import {type ReactNode, useMemo} from 'react';
import {StyleSheet, type TextStyle, View} from 'react-native';

import {CustomText} from '@/components/CustomText';
import {openOutside} from '@/device/links';

import {type Element, readMarkup} from './markup';

const BOLD: TextStyle = {fontWeight: 'bold'};
const ITALIC: TextStyle = {fontStyle: 'italic'};
const UNDERLINED: TextStyle = {textDecorationLine: 'underline'};
const STRUCK: TextStyle = {textDecorationLine: 'line-through'};

/** What runs within a line. Everything else stands on lines of its own. */
const INLINE: Record<string, TextStyle> = {
  ...{b: BOLD, strong: BOLD, i: ITALIC, em: ITALIC, u: UNDERLINED, a: UNDERLINED, s: STRUCK},
  ...{del: STRUCK, span: {}, font: {}, small: {}, sup: {}, sub: {}, label: {}, code: {}, br: {}},
};
const HEADING = /^(h[1-6]|th)$/;

type Props = {
  html: string;
  style?: TextStyle;
  /** By tag, over what the tag looks like anyway. */
  tagsStyles?: Record<string, TextStyle>;
};

/** Markup of the back end as the app's own texts; its own styles are ignored. It fills the width that it is given. */
export function RichText({html, style = {}, tagsStyles = {}}: Props) {
  const body = useMemo(() => readMarkup(html), [html]);

  const drawPart = (part: Element | string, key: number, look: TextStyle): ReactNode => {
    if (typeof part === 'string') {
      return part;
    }
    const {tag, link, children} = part;
    const own = {...look, ...INLINE[tag], ...tagsStyles[tag]};
    return tag === 'br' ? (
      '\n'
    ) : (
      <CustomText
        key={key}
        accessibilityRole={link ? 'link' : undefined}
        onPress={link ? () => void openOutside(link) : undefined}
        style={own}>
        {children.map((child, index) => drawPart(child, index, own))}
      </CustomText>
    );
  };

  const drawBlock = ({tag, children}: Element, key: number, look: TextStyle): ReactNode => {
    const own = {...look, ...(HEADING.test(tag) && BOLD), ...tagsStyles[tag]};
    const pieces: ReactNode[] = [];
    let line: (Element | string)[] = [];
    const endLine = () => {
      if (line.some(part => typeof part !== 'string' || part.trim())) {
        pieces.push(
          <CustomText key={pieces.length} style={own}>
            {line.map((part, index) => drawPart(part, index, own))}
          </CustomText>,
        );
      }
      line = [];
    };
    for (const child of children) {
      if (typeof child === 'string' || child.tag in INLINE) {
        line.push(child);
      } else {
        endLine();
        pieces.push(drawBlock(child, pieces.length, own));
      }
    }
    endLine();
    if (tag === 'li') {
      return (
        <View key={key} style={styles.row}>
          <CustomText style={own}>•</CustomText>
          <View style={styles.cell}>{pieces}</View>
        </View>
      );
    }
    const isCell = tag === 'td' || tag === 'th';
    return (
      <View key={key} style={tag === 'tr' ? styles.row : isCell ? styles.cell : styles.block}>
        {pieces}
      </View>
    );
  };

  return drawBlock(body, 0, style);
}

const styles = StyleSheet.create({
  block: {gap: 6},
  row: {flexDirection: 'row', gap: 6},
  cell: {flex: 1, gap: 6},
});
