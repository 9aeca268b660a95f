import { useState } from 'react';
import { Platform } from 'react-native';

import { useLocale } from '@/localisation/context';
import WebPage from '@/platform/WebPage';
import type { WebPageProps, WebPageSource } from '@/platform/WebPage.types';
import { inLanguage } from '@/services/addresses';
import { useSource } from '@/ui/images/AppImage';

import { BarLoader } from './BarLoader';
import { OpenOutside } from './OpenOutside';
import { isOnOurSite } from './ourSite';

/** How much of a page of the site its own header takes: of the magazine, and of everything else. */
const MAGAZINE_HEADER = 148;
const SITE_HEADER = 164;

export interface WebViewWrapperProps extends Omit<WebPageProps, 'source'> {
  /** Without address and text nothing is drawn. */
  source?: WebPageSource;
  /** A page of the blog: the header of the site is out of sight while the customer stays there. */
  isBlogUrl?: boolean;
  /** Our test environments ask for their token. Nobody else gets it. */
  addUatToken?: boolean;
}

/** A web page inside the app. */
export function WebViewWrapper({
  source = {},
  isBlogUrl = false,
  addUatToken = true,
  renderLoading = () => <BarLoader />,
  onNavigationStateChange,
  style,
  ...page
}: WebViewWrapperProps) {
  const { uri, html } = source;
  const { appLanguage, strings } = useLocale();
  const [isOnSite, setOnSite] = useState(true);
  const ours = useSource({ uri }) as WebPageSource;
  if (!uri && !html) return null;

  const header = uri?.includes('/magazine/') ? MAGAZINE_HEADER : SITE_HEADER;
  const headers = { ...(addUatToken && ours.headers), ...source.headers };
  return (
    <>
      {Platform.OS === 'web' && uri && !isOnOurSite(uri) && <OpenOutside url={uri} />}
      <WebPage
        {...page}
        label={page.label ?? strings.web_page.page_label}
        source={uri ? { uri: inLanguage(uri, appLanguage), headers } : { html }}
        renderLoading={renderLoading}
        style={[isBlogUrl && { marginTop: isOnSite ? -header : 0 }, style]}
        onNavigationStateChange={(state) => {
          setOnSite(isOnOurSite(state.url));
          onNavigationStateChange?.(state);
        }}
      />
    </>
  );
}
