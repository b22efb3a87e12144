/*
 * Draws product names and captions in at most two lines and fades the end of the second when text
 * is left over. The visible text is clamped, so a separate measuring text reports how many lines
 * the whole would need. That count sets a state, which adds the fade.
 */
import {useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';

import {useColors} from '../../../theme/useColors';
import type {ColorKey} from '../../../tokens/colors';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {type TypeEntry, typography} from '../../../tokens/typography';
import {ClampedText} from '../../base/ClampedText';
import {EdgeFade} from '../../base/EdgeFade';
import {endSide, textStyle} from '../../base/sides';
import {TextMeasure} from '../../base/TextMeasure';

/**
 * Shared by the clamp and the measurement; if they differed, text would be cut without a fade or
 * faded without a cut.
 */
const MAX_LINES = 2;

type CommonProps = {
  arabic?: boolean;
  /** The colour of the background behind the text. */
  fadeColor: string;
  /**
   * Goes on the outer view, whose width decides where the lines break.
   */
  style?: StyleProp<ViewStyle>;
};

export function ProductName({
  name,
  size,
  ...common
}: CommonProps & {name: string; size: 's' | 'xs'}) {
  // The smaller size borrows the caption's typography in its medium weight, while captions
  // themselves use the regular one.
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
  // No fade until the first measurement arrives. Two lines leave it false, three set it, and a
  // later change of text or width can clear it again.
  const [isCut, setIsCut] = useState(false);
  // The visible and the measured text share this style, since another font or size would give
  // another line count.
  const typeStyle = type[arabic ? 'ar' : 'en'];

  return (
    <View style={style}>
      <ClampedText lines={MAX_LINES} style={[typeStyle, textStyle(arabic), {color: colors[color]}]}>
        {text}
      </ClampedText>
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
