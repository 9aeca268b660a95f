import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { PortfolioStatusEnum } from '@/store/portfolio/constants';
import { getIsDadoriVadiPortfolio } from '@/utils/portfolios';
import { PerformanceBlock } from '@/wealth/dashboard/portfolio-details/graph/PerformanceBlock';
import { PortfolioNativeNudge } from '@/wealth/dashboard/portfolio-details/nudges/PortfolioNativeNudge';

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
  const isDormant = status === PortfolioStatusEnum.DORMANT;
  return (
    <>
      <PerformanceBlock
        key={id}
        portfolio={portfolio}
        isDormant={isDormant}
        sourceScreen={sourceScreen}
      />
      {!isDormant && <PortfolioNativeNudge id={id} portfolioType={type} />}
      <Inset>
        <VolatilityBanner portfolio={portfolio} />
        {/*COMPOSITIONS*/}
        <DividendOptionSection
          portfolio={portfolio}
          onFetchPortfolioSuccess={onFetchPortfolioSuccess}
        />
        {getIsDadoriVadiPortfolio(template) && (
          <DadoriVadiDividendCard dividend={portfolio.totalDividend} />
        )}
        {/*SECTIONS*/}
        <PortfolioDetailSection id={String(id)} inceptionDate={portfolio.inceptionDate} />
      </Inset>
    </>
  );
}
