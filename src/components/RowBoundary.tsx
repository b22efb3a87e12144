import type {ReactNode} from 'react';

import {Boundary} from './Boundary';

type Props = {
  children: ReactNode;
  /** The record that is drawn. With another one, as in a recycled row, drawing is tried again. */
  of?: unknown;
};

/** A row or section that cannot be drawn costs that row, never its page. `List` puts one round each row. */
export const RowBoundary = (props: Props) => <Boundary name="A row" {...props} />;
