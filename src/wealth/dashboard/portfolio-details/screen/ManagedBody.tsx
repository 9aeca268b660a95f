import { useParams } from '@/app/navigation/useParams';
import { MetaFlags } from '@/constants/flags';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { StandingInstructionCard } from '@/funding/recurring/card/StandingInstructionCard';
import { useAppSelector } from '@/store/hooks';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { getIsDadoriVadiPortfolio } from '@/utils/portfolios';
import { PerformanceBlock } from '@/wealth/dashboard/portfolio-details/graph/PerformanceBlock';
import { PortfolioNativeNudge } from '@/wealth/dashboard/portfolio-details/nudges/PortfolioNativeNudge';
import { PortfolioSections } from '@/wealth/dashboard/portfolio-details/sections/PortfolioSections';
import { useTypeSwitch } from '@/wealth/dashboard/portfolio-details/sections/useTypeSwitch';
import { ManageCompositions } from '@/wealth/dashboard/portfolio-screens/composition/ManageCompositions';

import { DadoriVadiDividendCard } from './DadoriVadiDividendCard';
import { DividendOptionSection } from './DividendOptionSection';
import { Inset } from './Inset';
import { PortfolioDetailSection } from './PortfolioDetailSection';
import type { ChangingSectionProps } from './sectionProps';
import { VolatilityBanner } from './VolatilityBanner';

/** The details of a managed or flexible cash portfolio. Each section knows whether it has anything to show. */
export function ManagedBody({ portfolio, onFetchPortfolioSuccess }: ChangingSectionProps) {
  const { id, type, status, template } = portfolio;
  const { sourceScreen } = useParams(Routes.ACTIVE_PORTFOLIO);
  const hasPlovaFee = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.PLOVA_MANAGEMENT_FEE),
  );
  const showFeesPaidCard = type !== PORTFOLIO_TYPES.CASH || Boolean(hasPlovaFee);
  const isDormant = status === PortfolioStatusEnum.DORMANT;
  const showRecurringTransfer = useTypeSwitch(type, 'showRecurringTransfer');
  return (
    <>
      <PerformanceBlock
        key={id}
        portfolio={portfolio}
        isDormant={isDormant}
        sourceScreen={sourceScreen}
      />
      {!isDormant && <PortfolioNativeNudge id={id} portfolioType={type} />}
      {showRecurringTransfer && (
        <StandingInstructionCard portfolioId={id} portfolioType={type} isEmptied={isDormant} />
      )}
      <Inset>
        <VolatilityBanner portfolio={portfolio} />
        <ManageCompositions
          portfolio={portfolio}
          onFetchPortfolioSuccess={onFetchPortfolioSuccess}
        />
        <DividendOptionSection
          portfolio={portfolio}
          onFetchPortfolioSuccess={onFetchPortfolioSuccess}
        />
        {getIsDadoriVadiPortfolio(template) && (
          <DadoriVadiDividendCard dividend={portfolio.totalDividend} />
        )}
        <PortfolioSections
          portfolio={portfolio}
          sourceScreen={sourceScreen}
          showFeesPaidCard={showFeesPaidCard}
        />
        <PortfolioDetailSection
          id={portfolio.referenceCode}
          inceptionDate={portfolio.inceptionDate}
        />
      </Inset>
    </>
  );
}
