import { defaultPortfolioData } from '@/constants/portfolios';
import { useAppSelector } from '@/store/hooks';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';
import { CoreDescriptionContent } from '@/wealth/create/summary/cards/CoreDescriptionContent';
import { CorePortfolioFooter } from '@/wealth/create/summary/cards/CorePortfolioFooter';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';

import {
  ADD,
  type ContainerProps,
  DETAILS,
  EDIT,
  type EditVariantProps,
  type VariantProps,
} from './ContainerProps';
import { FigureCards } from './FigureCards';
import { Heading } from './Heading';
import { SummaryLayout } from './SummaryLayout';
import { useSummary } from './useSummary';

const GOAL_PERIOD = 5;

export const AddPortfolioCoreContainer = (props: VariantProps) => (
  <NewCoreContainer {...ADD} {...props} />
);

export const EditPortfolioCoreContainer = (props: EditVariantProps) => (
  <CoreContainer {...EDIT} {...props} />
);

export const PortfolioDetailsCoreContainer = (props: VariantProps) => (
  <PortfolioDataGate key={props.portfolioType} type={props.portfolioType}>
    <NewCoreContainer {...DETAILS} {...props} />
  </PortfolioDataGate>
);

function NewCoreContainer(props: ContainerProps) {
  const riskSelected =
    useAppSelector((state) => getPlaceholderRisk(state, props.portfolioType)) ??
    defaultPortfolioData.riskSelected;
  const initialPortfolio = { ...defaultPortfolioData, riskSelected, goalPeriod: GOAL_PERIOD };
  return <CoreContainer initialPortfolio={initialPortfolio} {...props} />;
}

function CoreContainer(props: ContainerProps) {
  const { portfolioType, isThemeDark } = props;
  const summary = useSummary(props);
  return (
    <SummaryLayout {...summary.layout}>
      <Heading portfolioType={portfolioType}>
        <CoreDescriptionContent portfolioType={portfolioType} isThemeDark={isThemeDark} />
      </Heading>
      <FigureCards summary={summary} />
      <CorePortfolioFooter portfolioType={portfolioType} />
    </SummaryLayout>
  );
}
