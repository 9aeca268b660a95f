import type { Ref } from 'react';

export interface WidgetPageHandle {
  /** The page gets it as a message. */
  postMessage: (data: string) => void;
}

export interface WidgetPageProps {
  /** A whole page, which the app wrote itself. */
  html: string;
  /** The site on whose behalf it runs: widgets are bound to their customer's domain. */
  baseUrl: string;
  /** What it is, for screen readers. */
  title: string;
  height: number;
  testID?: string;
  /** What the page, and nobody else, sends with `(window.ReactNativeWebView ?? parent).postMessage`. */
  onMessage: (data: unknown) => void;
  /** Called before the widget leads to another page; false stops it. In browsers its frame's sandbox does that. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  ref?: Ref<WidgetPageHandle>;
}
