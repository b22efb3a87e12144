import type {ComponentProps} from 'react';
import Svg, {Path} from 'react-native-svg';

export function Fire({fill = '#FF610C', ...others}: ComponentProps<typeof Svg> & {fill?: string}) {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20" {...others}>
      <Path
        fill={fill}
        fillRule="evenodd"
        d="M10.6 1.5c.3 2.3 1.6 3.6 2.9 5 1.4 1.5 2.8 3.1 2.8 5.7a6.3 6.3 0 0 1-12.6 0c0-1.8.8-3.5 2.1-4.7.2 1 .7 1.8 1.5 2.2C7 6.5 8 3.3 10.6 1.5ZM10 11c-1.4 1.1-2.4 2.2-2.4 3.5a2.4 2.4 0 0 0 4.8 0c0-1.3-1-2.4-2.4-3.5Z"
      />
    </Svg>
  );
}
