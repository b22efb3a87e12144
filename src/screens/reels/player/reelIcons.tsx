import {Icon} from '@/components/Icon';

export type ReelIconProps = {color: string; size: number};

export const ReelHeartIcon = (props: ReelIconProps) => <Icon name="heart" {...props} />;

export const ReelShareIcon = (props: ReelIconProps) => <Icon name="upload" {...props} />;
