import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import {
  defaultPortfolioData,
  PORTFOLIO_TYPES as T,
  type PortfolioType,
} from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { SummaryLink } from '@/wealth/create/summary/SummaryLink';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';
import { getGoalPeriod } from '@/wealth/information/popup/shared/tabTable';

import {
  ADD,
  type ContainerProps,
  DETAILS,
  EDIT,
  type EditVariantProps,
  RECOMMENDED,
  type VariantProps,
} from './ContainerProps';
import { FigureCards } from './FigureCards';
import { Heading } from './Heading';
import { SummaryLayout } from './SummaryLayout';
import { useSummary } from './useSummary';

/** The sibling that holds bonds and commodities too. None can be funded from an SRS account. */
const DIVERSIFIED: Partial<Record<PortfolioType, PortfolioType>> = {
  [T.GLOBALE100]: T.CORE_GROWTH,
  [T.GLOBAL_EQUITY_100_HK]: T.CORE_GROWTH_HK,
};

/** @public */
export const RecommendedVuzozi100Container = (props: VariantProps) => (
  <Vuzozi100Container {...RECOMMENDED} {...props} />
);

export const AddPortfolioVuzozi100Container = (props: VariantProps) => (
  <Vuzozi100Container {...ADD} {...props} />
);

export const EditPortfolioVuzozi100Container = (props: EditVariantProps) => (
  <Vuzozi100Container {...EDIT} {...props} />
);

export function PortfolioDetailsVuzozi100Container(props: VariantProps) {
  const { push } = useAppNavigation();
  const landing = useParams(Routes.PORTFOLIO_LANDING);
  const openLanding = (portfolioType: PortfolioType) =>
    push(Routes.PORTFOLIO_LANDING, { ...landing, portfolioType });
  return (
    <PortfolioDataGate key={props.portfolioType} type={props.portfolioType}>
      <Vuzozi100Container {...DETAILS} onChangePortfolio={openLanding} {...props} />
    </PortfolioDataGate>
  );
}

function Vuzozi100Container(props: ContainerProps) {
  const { portfolioType: type, isThemeDark, showSummary, onChangePortfolio } = props;
  const initialPortfolio = { ...defaultPortfolioData, type, goalPeriod: getGoalPeriod(type) };
  const summary = useSummary({ initialPortfolio, ...props });
  const sibling = DIVERSIFIED[type];
  return (
    <SummaryLayout {...summary.layout}>
      <Vuzozi100Header
        isThemeDark={isThemeDark}
        onPress={sibling && onChangePortfolio && (() => onChangePortfolio(sibling))}
      />
      <FigureCards summary={summary} showSummary={showSummary} />
    </SummaryLayout>
  );
}

interface Vuzozi100HeaderProps {
  isThemeDark?: boolean;
  /** Without it there is no line that offers another portfolio. */
  onPress?: () => void;
}

function Vuzozi100Header({ isThemeDark, onPress }: Vuzozi100HeaderProps) {
  const texts = useTranslations().portfolioData.equityPage;
  return (
    <ThemeScope isDark={isThemeDark}>
      <Heading title={texts.pageHeaderText}>
        {onPress && <SummaryLink onPress={onPress}>{texts.pageSubHeader}</SummaryLink>}
      </Heading>
    </ThemeScope>
  );
}
