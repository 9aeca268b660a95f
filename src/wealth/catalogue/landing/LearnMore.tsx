import type { ReactNode } from 'react';

import { navigation } from '@/app/navigation/navigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import type { UrlKey } from '@/constants/urlKeys';
import { useAppSelector } from '@/store/hooks';
import { AppText } from '@/ui/text/AppText';
import { useTheme } from '@/ui/theme/useTheme';

interface LearnMoreProps {
  /** Title of the web view. */
  header: string;
  url: UrlKey;
  children?: ReactNode;
}

/** A link inside a text, to the page for the app's region and language. */
export function LearnMore({ header, url, children }: LearnMoreProps) {
  const webViewUrl = useAppSelector((state) => getURLsBasedOnCountryAndLanguage(state, url));
  const { colors } = useTheme();
  const open = () =>
    navigation.navigate(Routes.WEBVIEW, { webViewUrl, header: { title: header }, isBlogUrl: true });
  return (
    <AppText
      role="link"
      variant="caption1"
      type="regular"
      color={colors.B07}
      underlined
      onPress={open}
    >
      {children}
    </AppText>
  );
}
