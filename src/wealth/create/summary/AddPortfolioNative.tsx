/*
 * Shows what a portfolio type is about and lets the customer go on to add it. The type comes from
 * the route, and a custom type leaves early for its own introduction. The other types are drawn by
 * Summary, which picks a container by type once PortfolioDataGate lets it through. Choosing
 * another type writes to the route, and the screen then renders again from the new params. The
 * callbacks for the containers and the state of the risk question both come from useAddPortfolio.
 */
import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { PORTFOLIO_TYPES as T, type PortfolioType } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import {
  getIsCustomPortfolio,
  getIsPlovaFlexiPortfolio,
  getIsPortfolioCore,
  getIsPortfolioTheme,
} from '@/utils/portfolios';
import { CustomPortfolioIntro } from '@/wealth/create/custom/CustomPortfolioIntro';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';

import { AddPortfolioCashContainer } from './containers/Cash';
import type { VariantProps } from './containers/ContainerProps';
import { AddPortfolioCoreContainer } from './containers/Core';
import { AddPortfolioGeneralContainer } from './containers/General';
import { AddPortfolioGlobalContainer } from './containers/Global';
import { AddPortfolioReitContainer } from './containers/Reit';
import { AddPortfolioThemeContainer } from './containers/ThemePortfolioData';
import { AddPortfolioVuzozi100Container } from './containers/Vuzozi100';
import { Question } from './Question';
import { SummaryText } from './SummaryText';
import { useAddPortfolio } from './useAddPortfolio';
import { useGoBack } from './useGoBack';

/** The summary of a portfolio type, before the customer adds one. */
export function AddPortfolioNative() {
  const params = useParams(Routes.ADD_PORTFOLIO);
  const texts = useTranslations().add_portfolio_screen;
  const navigation = useAppNavigation();
  const goBack = useGoBack(params);
  // The state of the question stays on this level, while the remaining callbacks are spread into
  // Summary.
  const { riskWarning, ...actions } = useAddPortfolio(params);
  // The cast checks nothing at run time. A value that matches no test in Summary ends in the
  // general container.
  const portfolioType = params.portfolioType as PortfolioType;
  const isCustom = getIsCustomPortfolio(portfolioType);
  const { name } = useAppSelector((state) => getPortfolioNameAndIconByType(state, portfolioType));
  // A cash summary has no heading of its own.
  const title = (getIsPlovaFlexiPortfolio(portfolioType) && name) || texts.title;
  // Returning true marks the press as handled, by React Native's convention. A custom type passes
  // false here, and its introduction gets goBack itself.
  useBackHandler(() => {
    goBack();
    return true;
  }, !isCustom);

  // Has to stay below the hooks: the type can change while the screen is mounted, and React needs
  // the same hooks in the same order on each render.
  if (isCustom) return <CustomPortfolioIntro goBack={goBack} />;
  // The key on the gate remounts the gate and the summary inside it when the type changes, so
  // local state of one type does not leak into the next. The question stands outside the gate and
  // keeps its place.
  return (
    <ProductContextWrapper product={ProductEnum.WEALTH}>
      <ThemeScope isDark>
        <ZUIPageWrapper navigationBarProps={{ title, goBack, showBackButton: true }}>
          <PortfolioDataGate key={portfolioType} type={portfolioType}>
            <Summary
              portfolioType={portfolioType}
              updatedData={params.updatedData}
              // Kept in the route, so that a type which a later screen comes back with always counts. What was checked, if
              // anything, was the type before.
              onChangePortfolio={(type) =>
                navigation.setParams({ portfolioType: type, checkSuitability: true })
              }
              {...actions}
            />
          </PortfolioDataGate>
          <Question {...riskWarning} texts={texts.risk_warning_popup}>
            <SummaryText>{texts.risk_warning_popup.description_text}</SummaryText>
          </Question>
        </ZUIPageWrapper>
      </ThemeScope>
    </ProductContextWrapper>
  );
}

/**
 * The first match wins. Single types are tested before the groups, so a type that a group covers
 * as well still gets its own container.
 */
function Summary(props: VariantProps) {
  const type = props.portfolioType;
  if (type === T.GLOBAL) return <AddPortfolioGlobalContainer {...props} />;
  if (type === T.GLOBALE100 || type === T.SRS_GLOBALE100 || type === T.GLOBAL_EQUITY_100_HK)
    return <AddPortfolioVuzozi100Container {...props} />;
  if (type === T.REITS || type === T.REITS100) return <AddPortfolioReitContainer {...props} />;
  if (getIsPortfolioCore(type)) return <AddPortfolioCoreContainer {...props} />;
  if (getIsPortfolioTheme(type)) return <AddPortfolioThemeContainer {...props} />;
  if (getIsPlovaFlexiPortfolio(type)) return <AddPortfolioCashContainer {...props} />;
  return <AddPortfolioGeneralContainer {...props} />;
}
