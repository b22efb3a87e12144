import {Component, type ReactNode} from 'react';

import {reportError} from '@/services/reportError';

type Props = {
  children: ReactNode;
  /** The record that is drawn. With another one, as in a recycled row, drawing is tried again. */
  of?: unknown;
};

type State = {hasFailed: boolean; of?: unknown};

/** A row or section that cannot be drawn costs that row, never its page. `List` puts one round each row. */
export class RowBoundary extends Component<Props, State> {
  state: State = {hasFailed: false, of: this.props.of};

  static getDerivedStateFromProps({of}: Props, state: State) {
    return Object.is(of, state.of) ? null : {hasFailed: false, of};
  }

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    reportError('A row', error);
  }

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
