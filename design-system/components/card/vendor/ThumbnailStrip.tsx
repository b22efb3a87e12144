import {Pressable, StyleSheet} from 'react-native';

import {semanticColors} from '../../../tokens/colors';
import {semanticCornerRadius} from '../../../tokens/radius';
import {semanticSize} from '../../../tokens/size';
import {semanticSpacing} from '../../../tokens/spacing';
import {semanticStroke} from '../../../tokens/stroke';
import {Photo, type PhotoSource} from '../../base/Photo';
import {Sideways} from '../../base/Sideways';
import type {CardPress} from '../parts/useCardPress';
import {HeroScrim} from './HeroScrim';

/** Small photographs along the lower edge of the hero. */
export function ThumbnailStrip({
  photos,
  press,
}: {
  photos: readonly PhotoSource[];
  press?: CardPress;
}) {
  return (
    <>
      <HeroScrim />
      <Sideways style={styles.strip} contentContainerStyle={styles.content}>
        {/* Opens the card like the photograph around it, which is already its spoken button. */}
        <Pressable {...press} accessible={false} aria-hidden tabIndex={-1} style={styles.row}>
          {photos.map((photo, index) => (
            <Photo key={index} source={photo} style={styles.photo} />
          ))}
        </Pressable>
      </Sideways>
    </>
  );
}

const {component} = semanticSpacing;

const styles = StyleSheet.create({
  strip: {position: 'absolute', start: 0, end: 0, bottom: 0, flexGrow: 0},
  content: {padding: component.s},
  row: {flexDirection: 'row', gap: component.xs},
  photo: {
    width: semanticSize.component['2xl'],
    height: semanticSize.component['2xl'],
    borderRadius: semanticCornerRadius.component.xl,
    borderWidth: semanticStroke.l,
    borderColor: semanticColors.light['surface/base-constant'],
  },
});
