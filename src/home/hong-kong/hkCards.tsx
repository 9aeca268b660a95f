import { brNavigate } from '@/app/links/brNavigate';
import { GotoLinks } from '@/constants/links';
import { InvestmentCard } from '@/home/combined/investments/InvestmentCard';
import { InvestmentTypeEnum } from '@/home/store/investmentTypes';
import { getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { formatValue } from '@/localisation/formatValue';
import { interpolate } from '@/localisation/interpolate';
import { COMMON_HOME_EVENTS } from '@/services/analytics/commonHomeEvents';
import { logAnalytics } from '@/services/analytics/logEvent';
import { productLineIcons } from '@/shared/portfolios/productLineIcons';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getGroupedPortfolios,
  getHasInvestmentsPortfolio,
  getHasPlovaPortfolio,
  getHasRendoPortfolio,
} from '@/store/portfolio/selectors';
import { setGroupedPortfolioCardsScreenData } from '@/store/ui/slice';
import { selectPlovaReturns } from '@/store/user/selectors';
import { GroupedPortfolioTypeEnum } from '@/wealth/catalogue/store/enums';

import { ic_income } from './ic_income';

/** What the rows have in common: a group's total, and the way into the group. */
function useGroup(type: GroupedPortfolioTypeEnum, name: string, link: string) {
  const dispatch = useAppDispatch();
  const { add_portfolio_cta } = useTranslations().brand_refresh.homepage_screen;
  const group = useAppSelector(getGroupedPortfolios)[type];
  const title = group?.title || name;
  const currencySymbol = getCurrencySymbol(group?.currency);
  return {
    name: title,
    currencySymbol,
    value: currencySymbol
      ? currencySymbol + formatValue(Number(group?.aggregatedCurrentAmount ?? 0), true)
      : undefined,
    showReturn: false,
    investCtaText: add_portfolio_cta,
    open: () => {
      dispatch(setGroupedPortfolioCardsScreenData({ type, title }));
      brNavigate(link);
    },
  };
}

export function HkIncomeCard() {
  const texts = useTranslations().brand_refresh.homepage_screen;
  const { open, ...group } = useGroup(
    GroupedPortfolioTypeEnum.INCOME,
    texts.income_text,
    GotoLinks.incomePortfolio,
  );
  return (
    <InvestmentCard
      {...group}
      isActive={useAppSelector(getHasRendoPortfolio)}
      icon={ic_income}
      productLine={InvestmentTypeEnum.MANAGED_PORTFOLIOS}
      description={texts.income_description_text}
      investCtaPress={() => brNavigate(GotoLinks.addIncomePortfolio)}
      onInvestmentNavigate={open}
    />
  );
}

export function HkManagedPortfolioCard() {
  const texts = useTranslations().brand_refresh.homepage_screen;
  const { open, ...group } = useGroup(
    GroupedPortfolioTypeEnum.INVESTMENTS,
    texts.managed_portfolios_text,
    GotoLinks.managedPortfolio,
  );
  return (
    <InvestmentCard
      {...group}
      isActive={useAppSelector(getHasInvestmentsPortfolio)}
      icon={productLineIcons[InvestmentTypeEnum.MANAGED_PORTFOLIOS]}
      productLine={InvestmentTypeEnum.MANAGED_PORTFOLIOS}
      description={texts.managed_portfolios_description_text}
      investCtaPress={() => brNavigate(GotoLinks.addManagedPortfolio)}
      onInvestmentNavigate={() => {
        logAnalytics(COMMON_HOME_EVENTS.managedPortfolioClick());
        open();
      }}
    />
  );
}

export function HkCashManagementCard() {
  const texts = useTranslations().brand_refresh.homepage_screen;
  const returnValue = useAppSelector(selectPlovaReturns);
  const { open, ...group } = useGroup(
    GroupedPortfolioTypeEnum.PLOVA,
    texts.cash_management_text,
    GotoLinks.cashManagement,
  );
  const log = () => logAnalytics(COMMON_HOME_EVENTS.cashManagedmentClick());
  return (
    <InvestmentCard
      {...group}
      isActive={useAppSelector(getHasPlovaPortfolio)}
      icon={productLineIcons[InvestmentTypeEnum.CASH_MANAGEMENT]}
      productLine={InvestmentTypeEnum.CASH_MANAGEMENT}
      description={
        returnValue === undefined
          ? ''
          : interpolate(texts.cash_management_description_text, { returnValue })
      }
      investCtaPress={() => {
        log();
        brNavigate(GotoLinks.addCashManagement);
      }}
      onInvestmentNavigate={() => {
        log();
        open();
      }}
    />
  );
}
