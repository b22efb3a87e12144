import {Movaro} from '@brevant/design-system';

type Props = {size?: number; color?: string};

/** On events whose tickets are sold here. */
export const OwnMark = ({size, color}: Props) => <Movaro logoOnly size={size} color={color} />;
