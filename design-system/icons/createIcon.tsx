import {useContext} from 'react';
import {StyleSheet} from 'react-native';
import Svg, {Path} from 'react-native-svg';

import {ThemeContext} from '../theme/ThemeContext';
import {semanticColors} from '../tokens/colors';
import {semanticSize} from '../tokens/size';

export const DEFAULT_ICON_SIZE = semanticSize.icon.m;

export function defaultIconColor(isDark: boolean): string {
  return semanticColors[isDark ? 'dark' : 'light']['text/base'];
}

export type IconProps = {
  size?: number;
  color?: string | null;
  /** Turns the arrows and chevrons; every other icon ignores it. */
  arabic?: boolean;
};

export type Artwork = {
  viewBox: string;
  /** Marks inside a glyph run the other way round, which cuts them out. */
  paths: readonly string[];
  fillRule?: 'evenodd' | 'nonzero';
};

type GlyphProps = Pick<IconProps, 'size' | 'color'> & {artwork: Artwork};

export function Glyph({artwork, size = DEFAULT_ICON_SIZE, color}: GlyphProps) {
  const {isDark} = useContext(ThemeContext);
  return (
    <Svg width={size} height={size} viewBox={artwork.viewBox} fill="none" style={[styles.glyph]}>
      {artwork.paths.map(d => (
        <Path
          key={d}
          d={d}
          fill={color ?? defaultIconColor(isDark)}
          fillRule={artwork.fillRule ?? 'nonzero'}
        />
      ))}
    </Svg>
  );
}

/** An icon of one drawing, or of one for each reading direction. */
export function createIcon(artwork: Artwork, arabicArtwork: Artwork = artwork) {
  return function Icon({size, color, arabic = false}: IconProps) {
    return <Glyph artwork={arabic ? arabicArtwork : artwork} size={size} color={color} />;
  };
}

// In a browser a drawing in a narrow row would shrink.
const styles = StyleSheet.create({glyph: {flexShrink: 0}});
