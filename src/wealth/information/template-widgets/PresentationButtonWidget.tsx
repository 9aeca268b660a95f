/*
 * Draws a button that leaves the page for a web view with the presentation. The address and the
 * title of that screen come from data, as does the label.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { ZelButton } from '@/ui/press/ZelButton';

import { PresentationButtonWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

/** Opens the presentation of the portfolio in place of its page. */
export function PresentationButtonWidget({ data, onDismiss }: TemplateWidgetProps) {
  const navigation = useAppNavigation();
  if (!data) return null;
  const { label, url, documentTitle } = data;
  // The page is dismissed first and the web view opened after it. Where no onDismiss is given, the
  // button just navigates.
  const open = () => {
    onDismiss?.(false);
    navigation.navigate(Routes.WEBVIEW, { webViewUrl: url, title: documentTitle });
  };
  return (
    <ZelButton
      size="large"
      type="primary"
      variant="secondary"
      testID={PresentationButtonWidgetTestIds.FUND_BUTTON}
      onPress={open}
    >
      {label}
    </ZelButton>
  );
}
