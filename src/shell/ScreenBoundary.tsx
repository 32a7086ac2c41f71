import {Component, useContext, type ReactNode} from 'react';
import {log} from '@/core/log';
import {CurrentRouteContext} from './currentRoute';
import {ZolvaSafeAreaView} from './ZolvaSafeAreaView';

/** Stands in for a screen that threw, or whose code could not be fetched. */
export function FailedScreen({onRetry}: {onRetry: () => void}) {
  const route = useContext(CurrentRouteContext);
  return <ZolvaSafeAreaView pageTitle={route?.friendlyName} pageError pageErrorBtnPressed={onRetry} />;
}

/** Keeps a screen that throws from taking the whole app with it. */
export class ScreenBoundary extends Component<{children: ReactNode}, {hasFailed: boolean}> {
  state = {hasFailed: false};

  static getDerivedStateFromError() {
    return {hasFailed: true};
  }

  componentDidCatch(error: unknown) {
    log.warn('A screen failed:', error);
  }

  render() {
    return this.state.hasFailed ? (
      <FailedScreen onRetry={() => this.setState({hasFailed: false})} />
    ) : (
      this.props.children
    );
  }
}
