/*
 * Fills a translated sentence with the date of the last update and a working link. The caller
 * supplies the link's looks, and this component adds its behaviour. A press first closes the
 * surrounding pop-up, if there is one, and then opens the web page.
 */
import { cloneElement, type ReactElement } from 'react';
import type { TextProps } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getPortfolioLastUpdatedDate } from '@/wealth/catalogue/store/selectors';
import { writeUpdateDate } from '@/wealth/information/composition/writeUpdateDate';

interface CashDisclaimerProps {
  portfolioType: string;
  /** How the link looks. */
  link: ReactElement<TextProps>;
  /**
   * Gets `false` when the link is followed, as nothing was completed.
   */
  onDismiss?: (isDone: boolean) => void;
}

/** The fine print under a projected return, inside a text. */
export function CashDisclaimer({ portfolioType, link, onDismiss }: CashDisclaimerProps) {
  const texts = useTranslations().select_portfolio_popup_tabs;
  const { navigate } = useAppNavigation();
  const lastUpdateDate = useAppSelector(getPortfolioLastUpdatedDate(portfolioType));
  const webViewUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.PLOVA_HK_LINK),
  );
  const onPress = () => {
    // Dismissal comes before navigation, so the page does not open while the pop-up is still
    // waiting to be told to close.
    onDismiss?.(false);
    navigate(Routes.WEBVIEW, { webViewUrl, title: texts.learn_more_header, isBlogUrl: true });
  };
  // Without a date the undated sentence is used. Cloning overrides any `role` or `onPress` the
  // given link already has and keeps its other props.
  return (
    <Interpolate
      str={lastUpdateDate ? texts.plova_disclaimer_text : texts.plova_undated_disclaimer_text}
      values={{ lastUpdateDate: writeUpdateDate(lastUpdateDate ?? '') }}
      components={{ learnMoreComponent: cloneElement(link, { role: 'link', onPress }) }}
    />
  );
}
