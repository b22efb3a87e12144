import Svg, {Path} from 'react-native-svg';

import {WHITE} from '@/constants/palette';

type Shape = {
  /** Filled while its tab is open. */
  body: string;
  /** Lines that stay visible on the filled body. */
  marks?: string;
};

const SHAPES = {
  food: {
    body: 'M4 10.6C4 7 7.6 4.8 12 4.8s8 2.2 8 5.8zM4.4 16.2h15.2v.4a3 3 0 0 1-3 3H7.4a3 3 0 0 1-3-3z',
  },
  grocery: {
    body: 'M12 8.4c-1.5-1-3-1.4-4.4-.9C5 8.4 4 11.1 4.7 14.2c.6 3.2 2.6 6.1 4.9 6.1.9 0 1.5-.5 2.4-.5s1.5.5 2.4.5c2.3 0 4.3-2.9 4.9-6.1.7-3.1-.3-5.8-2.9-6.7-1.4-.5-2.9-.1-4.4.9zM12 7.6c0-2.3 1.2-3.9 3.4-4.3.2 2.3-1.1 4.1-3.4 4.3z',
  },
  market: {
    body: 'M5.4 12.4V19a1.2 1.2 0 0 0 1.2 1.2h10.8a1.2 1.2 0 0 0 1.2-1.2v-6.6M5.7 4.2h12.6l2 5.2a2.77 2.77 0 0 1-5.53 0 2.77 2.77 0 0 1-5.54 0 2.77 2.77 0 0 1-5.53 0z',
    marks:
      'M3.7 9.4a2.77 2.77 0 0 0 5.53 0 2.77 2.77 0 0 0 5.54 0 2.77 2.77 0 0 0 5.53 0M12 20.2v-3.6',
  },
  orders: {
    body: 'M6 4.8a1.3 1.3 0 0 1 1.3-1.3h9.4A1.3 1.3 0 0 1 18 4.8v15.7l-2-1.3-2 1.3-2-1.3-2 1.3-2-1.3-2 1.3z',
    marks: 'M9.2 8.2h5.6M9.2 11.8h5.6',
  },
  basket: {
    body: 'M6.4 8h11.2a1.2 1.2 0 0 1 1.2 1.1l.8 9.8a1.4 1.4 0 0 1-1.4 1.5H5.8a1.4 1.4 0 0 1-1.4-1.5l.8-9.8A1.2 1.2 0 0 1 6.4 8z',
    marks: 'M8.7 11v0a3.3 3.3 0 0 0 6.6 0v0',
  },
  account: {
    body: 'M12 11.4a4 4 0 1 0 0-8 4 4 0 0 0 0 8zM4.8 20.3a7.2 7.2 0 0 1 14.4 0z',
  },
} satisfies Record<string, Shape>;

export type TabGlyphName = keyof typeof SHAPES;

type Props = {name: TabGlyphName; size: number; color: string; isFocused: boolean};

/** The drawings of the home tabs: outlined, and filled for the open one. */
export function TabGlyph({name, size, color, isFocused}: Props) {
  const {body, marks = ''}: Shape = SHAPES[name];
  const pen = {strokeWidth: 1.7, strokeLinecap: 'round', strokeLinejoin: 'round'} as const;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
      {isFocused ? (
        <>
          <Path d={body} {...pen} stroke={color} fill={color} />
          <Path d={marks} {...pen} stroke={WHITE} />
        </>
      ) : (
        // One path, because the colour is not solid and lines would darken where they cross.
        <Path d={body + marks} {...pen} stroke={color} />
      )}
    </Svg>
  );
}
