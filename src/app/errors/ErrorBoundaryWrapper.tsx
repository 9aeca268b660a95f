import { Component, type ComponentType, type ReactNode } from 'react';

import { captureException } from '@/services/crashReporting';

import { ErrorFallbackScreen } from './ErrorFallbackScreen';

interface ErrorBoundaryProps {
  /** In place of the error page. */
  renderFallback?: (resetError: () => void) => ReactNode;
  children: ReactNode;
}

/** A screen that fails while it draws is reported and replaced; the rest of the app goes on. */
export class ErrorBoundaryWrapper extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    captureException(error);
  }

  resetError = () => this.setState({ hasFailed: false });

  render() {
    const { children, renderFallback } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      renderFallback?.(this.resetError) ?? <ErrorFallbackScreen resetError={this.resetError} />
    );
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
