import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useColors} from '../../../theme/useColors';
import {type ColorKey} from '../../../tokens/colors';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {type TypeEntry, typography} from '../../../tokens/typography';
import {EdgeFade} from '../../base/EdgeFade';
import {FixedText} from '../../base/FixedText';
import {endSide, textStyle} from '../../base/sides';
import {TextMeasure} from '../../base/TextMeasure';

const MAX_LINES = 2;
// For Arabic letters that reach below the second line, and short of those that begin a third.
const ROOM = 2;

type CommonProps = {
  arabic?: boolean;
  /** The colour of the background behind the text. */
  fadeColor: string;
  style?: StyleProp<ViewStyle>;
};

export function ProductName({
  name,
  size,
  ...common
}: CommonProps & {name: string; size: 's' | 'xs'}) {
  const type = size === 's' ? typography.bodyS.medium : typography.caption.medium;
  return <TwoLines text={name} type={type} color="text/base" {...common} />;
}

export function ProductCaption({caption, ...common}: CommonProps & {caption: string}) {
  return (
    <TwoLines text={caption} type={typography.caption.regular} color="text/secondary" {...common} />
  );
}

type TwoLinesProps = CommonProps & {text: string; type: TypeEntry; color: ColorKey};

/** What does not fit two lines melts into the background at the end of the second. */
function TwoLines({text, type, color, arabic = false, fadeColor, style}: TwoLinesProps) {
  const colors = useColors();
  const [isCut, setIsCut] = useState(false);
  const typeStyle = type[arabic ? 'ar' : 'en'];

  // Cut by its height: a limit of lines would end in an ellipsis in browsers.
  return (
    <View style={[styles.box, {maxHeight: MAX_LINES * typeStyle.lineHeight + ROOM}, style]}>
      <FixedText style={[typeStyle, textStyle(arabic), {color: colors[color]}]}>{text}</FixedText>
      <TextMeasure
        wraps
        text={text}
        style={typeStyle}
        onMeasure={({lines}) => setIsCut(lines > MAX_LINES)}
      />
      {isCut && (
        <EdgeFade
          id="nameFade"
          color={fadeColor}
          side={endSide(arabic)}
          width={semanticSpacing.component.xl}
          height={semanticSize.icon.s}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {overflow: 'hidden', paddingBottom: ROOM, marginBottom: -ROOM},
});
