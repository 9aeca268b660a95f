import { Children, Component, type ReactNode } from 'react';

import { captureException } from '@/services/crashReporting';

interface LeaveOutBrokenProps {
  /** Of the piece, for the report. */
  type: string;
  children: ReactNode;
}

/** What the server describes may be newer than the app, or wrong. Such a piece is missing, its page is not. */
export class LeaveOutBroken extends Component<LeaveOutBrokenProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  override componentDidCatch(error: Error) {
    captureException(error, { widget: this.props.type });
  }

  override render() {
    return this.state.isBroken ? null : this.props.children;
  }
}

/** Banners, news, pop-ups: each child that breaks takes only itself away. Not for money, which is never just missing. */
export const SideSections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child) => <LeaveOutBroken type="side section">{child}</LeaveOutBroken>);
