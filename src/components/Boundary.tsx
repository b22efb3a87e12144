import {Component, type ReactNode} from 'react';

import {reportError} from '@/services/reportError';

import {isScriptMissing} from './lazyPage';

type Props = {
  /** Says in the report what could not be drawn. */
  name: string;
  children: ReactNode;
  /** What is drawn. With another one, drawing is tried again. */
  of?: unknown;
  /** Without it, nothing stands in. */
  fallback?: (failure: {error: unknown; retry: () => void}) => ReactNode;
  onError?: () => void;
};

type State = {failure?: {error: unknown}; of?: unknown};

/** Keeps a fault of drawing to the piece that has it, and reports it. */
export class Boundary extends Component<Props, State> {
  state: State = {of: this.props.of};

  static getDerivedStateFromProps({of}: Props, state: State) {
    return Object.is(of, state.of) ? null : {failure: undefined, of};
  }

  static getDerivedStateFromError(error: unknown) {
    return {failure: {error}};
  }

  componentDidCatch(error: unknown) {
    if (!isScriptMissing(error)) {
      reportError(this.props.name, error);
    }
    this.props.onError?.();
  }

  retry = () => this.setState({failure: undefined});

  render() {
    const {failure} = this.state;
    return failure ? this.props.fallback?.({...failure, retry: this.retry}) : this.props.children;
  }
}
