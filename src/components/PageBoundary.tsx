import {Component, type ReactNode} from 'react';

import {useText} from '@/hooks/useText';

import {forgetFailedPages} from './lazyPage';
import {PageNotice} from './PageNotice';

type Props = {
  children: ReactNode;
  /** Instead of the notice, for pieces that a customer does not miss. */
  fallback?: ReactNode;
};

/** A page that breaks, or whose script does not arrive, must not take the whole app with it. */
export class PageBoundary extends Component<Props, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  retry = () => {
    forgetFailedPages();
    this.setState({hasFailed: false});
  };

  render() {
    const {children, fallback = <Failure onRetry={this.retry} />} = this.props;
    return this.state.hasFailed ? fallback : children;
  }
}

function Failure({onRetry}: {onRetry: () => void}) {
  const text = useText();
  return (
    <PageNotice
      icon="ri-restart-line"
      title={text('page_failed_title')}
      message={text('start_failed_text')}
      action={{label: text('retry'), onPress: onRetry}}
    />
  );
}
