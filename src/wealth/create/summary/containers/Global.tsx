import { defaultPortfolioData } from '@/constants/portfolios';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getUserRiskScore } from '@/store/user/onboardingSelectors';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { getRiskAssessment, setRiskAssessment } from '@/wealth/create/summary/portfolioTypeMemory';
import { Question } from '@/wealth/create/summary/Question';
import { SummaryLink } from '@/wealth/create/summary/SummaryLink';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

import {
  ADD,
  type ContainerProps,
  EDIT,
  type EditVariantProps,
  type VariantProps,
} from './ContainerProps';
import { FigureCards } from './FigureCards';
import { Heading } from './Heading';
import { SummaryLayout } from './SummaryLayout';
import { useSummary } from './useSummary';

export function AddPortfolioGlobalContainer(props: VariantProps) {
  const riskScore = useAppSelector(getUserRiskScore);
  const initialPortfolio = {
    ...defaultPortfolioData,
    riskSelected: riskScore ?? defaultPortfolioData.riskSelected,
    riskRecommended: riskScore ?? 0,
  };
  return <GlobalContainer {...ADD} initialPortfolio={initialPortfolio} {...props} />;
}

export const EditPortfolioGlobalContainer = (props: EditVariantProps) => (
  <GlobalContainer {...EDIT} {...props} />
);

function GlobalContainer(props: ContainerProps) {
  const { portfolioType, initialPortfolio, showSummary, onChangePortfolio } = props;
  const { strings, countryConstants } = useLocale();
  const texts = strings.portfolioData.globalPage;
  const summary = useSummary(props);
  const [isAsking, ask, stopAsking] = useBooleanState();

  const handlePortfolioChange = async () => {
    stopAsking();
    const type = countryConstants.PORTFOLIOS.GLOBAL_EQUITY_100;
    const assessment = await getRiskAssessment(initialPortfolio?.type);
    void setRiskAssessment(type, { ...assessment, type });
    onChangePortfolio?.(type);
  };

  return (
    <SummaryLayout {...summary.layout}>
      <Heading portfolioType={portfolioType}>
        <SummaryText color="B03">
          {interpolate(texts.risk_text, { risk: summary.card.risk })}
        </SummaryText>
        {onChangePortfolio && <SummaryLink onPress={ask}>{texts.switch_cta}</SummaryLink>}
      </Heading>
      <FigureCards summary={summary} showSummary={showSummary} />
      <Question
        visible={isAsking}
        texts={texts.change_popup}
        onConfirm={() => void handlePortfolioChange()}
        onClose={stopAsking}
      >
        <SummaryText>{texts.change_popup.description_text}</SummaryText>
      </Question>
    </SummaryLayout>
  );
}
