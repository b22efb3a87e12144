import {mirrored} from './mirrored';
import {type PearlsIconProps, PearlsIcons} from './PearlsIcons';

/** Points the way the customer reads; fit to be a button's icon. */
export const ForwardChevron = ({width, height, color}: PearlsIconProps) => (
  <PearlsIcons.ChevronForward width={width} height={height} color={color} style={mirrored} />
);
