import {type ReactNode, useLayoutEffect} from 'react';
import Animated, {FadeInDown} from 'react-native-reanimated';

import {RowBoundary} from '@/components/RowBoundary';
import type {CartProduct} from '@/records/cart';
import {isBxGx} from '@/utils/price/freeQuantity';
import {guardSecondPress} from '@/utils/secondPress';

import {BxGxItem} from './BxGxItem';
import {rowKeys} from './cartRowSignature';
import {RowOfProduct} from './RowOfProduct';
import {useLineEditing} from './useLineEditing';

type Props = {
  lines: readonly CartProduct[];
  getUnavailableText: (line: CartProduct) => string | undefined;
  onSimilar: (line: CartProduct) => void;
};

const Entry = ({children}: {children: ReactNode}) => (
  <Animated.View entering={FadeInDown.duration(200)}>
    <RowBoundary>{children}</RowBoundary>
  </Animated.View>
);

/** The cart's lines, and after them the free units that they earn. */
export function CartLines({lines, getUnavailableText, onSimilar}: Props) {
  // With a line that goes or comes, the next ones and the suggestions move under the finger.
  useLayoutEffect(guardSecondPress, [lines.length]);
  const callDetails = useLineEditing();
  const keys = rowKeys(lines);
  const isMulti = lines.some(({vendor_id}) => vendor_id !== lines[0]?.vendor_id);
  return (
    <>
      {lines.map((line, index) => (
        <Entry key={keys[index]}>
          <RowOfProduct
            RowItem={line}
            RowIndex={index}
            isMulti={isMulti}
            isLast={index === lines.length - 1 && !lines.some(isBxGx)}
            unavailableText={getUnavailableText(line)}
            callDetails={callDetails}
            onSimilar={() => onSimilar(line)}
          />
        </Entry>
      ))}
      {lines.map(
        (line, index) =>
          isBxGx(line) && (
            <Entry key={keys[index]}>
              <BxGxItem RowItem={line} />
            </Entry>
          ),
      )}
    </>
  );
}
