import { Check } from '@/forms-charts/icons/Check';
import { getIsGuaranteedPortfolio, getIsProtectedPortfolio } from '@/utils/portfolios';
import { ChosenPortfolioCard } from '@/wealth/create/confirm/ChosenPortfolioCard';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { ExpertCard } from '@/wealth/create/summary/cards/ExpertCard';
import { useSellingPoints } from '@/wealth/information/popup/shared/useSellingPoints';

import { ADD, type ContainerProps, type VariantProps } from './ContainerProps';
import { FigureCards } from './FigureCards';
import { Heading } from './Heading';
import { Points } from './Points';
import { SummaryLayout } from './SummaryLayout';
import { useSummary } from './useSummary';

export const AddPortfolioGeneralContainer = (props: VariantProps) => (
  <GeneralContainer {...ADD} {...props} />
);

/** For types without a family: income, protected and guaranteed ones, and those for accredited investors. */
function GeneralContainer(props: ContainerProps) {
  const type = props.portfolioType;
  // Protected portfolios share one type, and are told apart as themes are.
  const summary = useSummary(props, { theme: getIsProtectedPortfolio(type) ? type : null });
  const lookup = useCatalogueEntry(type);
  const points = useSellingPoints(type).map(({ text }) => text);
  return (
    <SummaryLayout {...summary.layout}>
      <Heading>
        <ChosenPortfolioCard {...lookup} />
        <Points icon={Check} texts={points} />
      </Heading>
      {getIsGuaranteedPortfolio(type) ? (
        <ExpertCard {...summary.expert} />
      ) : (
        <FigureCards summary={summary} showForecast={false} />
      )}
    </SummaryLayout>
  );
}
