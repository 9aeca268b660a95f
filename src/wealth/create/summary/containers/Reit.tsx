import { defaultPortfolioData, PORTFOLIO_TYPES, type PortfolioType } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getIsSelectedRiskLow } from '@/store/user/onboardingSelectors';
import { ReitOptions } from '@/wealth/create/confirm/portfolio/ReitOptions';
import { DividendPayoutCard } from '@/wealth/create/summary/cards/DividendPayoutCard';
import { DividendYieldCard } from '@/wealth/create/summary/cards/DividendYieldCard';
import { SummaryText } from '@/wealth/create/summary/SummaryText';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';
import { actionTypes } from '@/wealth/information/popup/usePortfolioState';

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

const { REITS, REITS100 } = PORTFOLIO_TYPES;
const LUMPSUM_DIVIDEND = 100_000;

const startingAs = (type: PortfolioType) => ({
  portfolioType: type,
  initialPortfolio: { ...defaultPortfolioData, lumpsumDividend: LUMPSUM_DIVIDEND, type },
});

/** @public */
export const RecommendedReitContainer = ({
  getIsSelectedRiskRow,
  ...props
}: VariantProps & { getIsSelectedRiskRow: () => boolean }) => (
  <ReitContainer
    {...RECOMMENDED}
    {...startingAs(props.portfolioType)}
    isSelectedRiskLow={getIsSelectedRiskRow()}
    {...props}
  />
);

export function AddPortfolioReitContainer({ portfolioType, ...props }: Partial<VariantProps>) {
  const isLow = useAppSelector(getIsSelectedRiskLow);
  const start = startingAs(portfolioType ?? REITS);
  return <ReitContainer {...ADD} {...start} isSelectedRiskLow={isLow} {...props} />;
}

export function EditPortfolioReitContainer(props: EditVariantProps) {
  const isLow = useAppSelector(getIsSelectedRiskLow);
  return <ReitContainer {...EDIT} isSelectedRiskLow={isLow} {...props} />;
}

export function PortfolioDetailsReitContainer({ portfolioType, ...props }: Partial<VariantProps>) {
  const type = portfolioType ?? REITS;
  return (
    <PortfolioDataGate key={type} type={type}>
      <ReitContainer {...DETAILS} {...startingAs(type)} {...props} />
    </PortfolioDataGate>
  );
}

function ReitContainer(props: ContainerProps) {
  const { scope, isThemeDark, isSelectedRiskLow, showSummary, onChangePortfolio } = props;
  const texts = useTranslations().portfolioData.reitPage;
  const summary = useSummary(props);
  const { card, portfolio, dispatch } = summary;
  const type = card.portfolioType;
  // A landing page's button chooses the type that the page was opened with. A live portfolio is switched on its
  // details, which ask for proof of identity.
  const canSwitch = scope !== DETAILS.scope && scope !== EDIT.scope;

  const toggle = (chosen: string) => {
    const payload = chosen === REITS100 ? REITS100 : REITS;
    dispatch({ type: actionTypes.change_portfolio, payload });
    onChangePortfolio?.(payload);
  };
  const cards = (
    <FigureCards summary={summary} showSummary={showSummary}>
      <DividendYieldCard {...card} lumpsum={portfolio.lumpsumDividend ?? LUMPSUM_DIVIDEND} />
      <DividendPayoutCard isThemeDark={isThemeDark} />
    </FigureCards>
  );
  return (
    <SummaryLayout {...summary.layout}>
      <Heading portfolioType={type}>
        <SummaryText color="B03">{texts.intro_text}</SummaryText>
        {canSwitch && <ReitOptions type={type} disabled={false} onChange={toggle} />}
        {isSelectedRiskLow && type === REITS100 && (
          <SummaryText color="G04">{texts.low_risk_text}</SummaryText>
        )}
      </Heading>
      {/* The page has loaded its own type only. */}
      {type === props.portfolioType ? (
        cards
      ) : (
        <PortfolioDataGate type={type}>{cards}</PortfolioDataGate>
      )}
    </SummaryLayout>
  );
}
