import { Component, type ComponentType, type PropsWithChildren } from 'react';

import { captureException } from '@/services/crashReporting';

import { ErrorFallbackScreen } from './ErrorFallbackScreen';

/** A screen that fails while it draws is reported and replaced; the rest of the app goes on. */
export class ErrorBoundaryWrapper extends Component<PropsWithChildren, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    captureException(error);
  }

  resetError = () => this.setState({ hasFailed: false });

  render() {
    if (this.state.hasFailed) return <ErrorFallbackScreen resetError={this.resetError} />;
    return this.props.children;
  }
}

export const withErrorBoundary = <Props extends object>(Screen: ComponentType<Props>) =>
  function Guarded(props: Props) {
    return (
      <ErrorBoundaryWrapper>
        <Screen {...props} />
      </ErrorBoundaryWrapper>
    );
  };
