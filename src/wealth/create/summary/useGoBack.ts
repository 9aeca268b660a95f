import { useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { EXIT_HANDLER_TIMEOUT } from '@/constants/limits';
import type { PortfolioType } from '@/constants/portfolios';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { showToast } from '@/ui/feedback/showToast';
import { getIsCustomPortfolio, getIsPortfolioTheme } from '@/utils/portfolios';

import { ADD_PORTFOLIO_EVENTS } from './events';
import type { AddPortfolioParams } from './params';

/** Where back leads from a summary. One that opened straight after the login has no catalogue under it. */
export function useGoBack(params: AddPortfolioParams) {
  const { isChooseCustom, prevScreen, sourceScreen } = params;
  const portfolioType = params.portfolioType as PortfolioType;
  const navigation = useAppNavigation();
  const texts = useTranslations().back_handler;
  const pressedAt = useRef(-Infinity);

  const handleBackNavigation = () => {
    const isSecondPress = Date.now() - pressedAt.current < EXIT_HANDLER_TIMEOUT;
    pressedAt.current = Date.now();
    // Neither an iPhone nor a browser lets an app close itself.
    if (isSecondPress && Platform.OS === 'android') BackHandler.exitApp();
    else showToast(texts.back_press_message_text);
  };

  return () => {
    logAnalytics(ADD_PORTFOLIO_EVENTS.BACK_CLICK(portfolioType));
    if (isChooseCustom && getIsPortfolioTheme(portfolioType)) {
      navigation.pop(1);
      navigation.navigate(Routes.CHOOSE_THEME_PORTFOLIO, {
        portfolioType,
        sourceScreen,
        isChooseCustom,
      });
    } else if (isChooseCustom && getIsCustomPortfolio(portfolioType)) handleBackNavigation();
    else if (prevScreen === OnboardingRoutes.SELECT_SUITABLE_PORTFOLIO)
      navigation.navigate(Routes.CHOOSE_PORTFOLIO_NEW);
    else navigation.goBack();
  };
}
