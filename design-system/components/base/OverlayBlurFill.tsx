import {semanticColors} from '../../tokens/colors';
import {BlurFill} from './BlurFill';

/** Colours over photographs: those of the light table, whatever the scheme. */
export const overlayConstant = semanticColors.light;

const defaultTint = overlayConstant['overlay/m-inverse-constant'];

/** The frosted ground of controls that sit on photographs. */
export function OverlayBlurFill({radius, tint = defaultTint}: {radius: number; tint?: string}) {
  return <BlurFill type="light" tint={tint} plainColor={defaultTint} radius={radius} />;
}
