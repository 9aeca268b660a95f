import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { InvestmentKnowledge } from '@/onboarding/assessment/knowledge/legacy/InvestmentKnowledge';
import { InvestmentKnowledgeForAt } from '@/onboarding/assessment/knowledge/legacy/InvestmentKnowledgeForAt';
import { SubmitFooter } from '@/onboarding/assessment/knowledge/legacy/SubmitFooter';
import type { StepMove } from '@/onboarding/flow/step';
import { useAppSelector } from '@/store/hooks';
import { patchDashboardKycDetails } from '@/store/user/kycUpdateThunks';
import { getLastAvailableScreenProduct } from '@/store/user/selectors';
import { Header } from '@/ui/bars/Header';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { getColor } from '@/ui/theme/appTheme';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

/** Both older pages in one screen, for a customer whose account is open. */
export function InvestementKnowledgeDashboardContainer() {
  const texts = useTranslations().investement_knowledge_dashboard;
  const navigation = useAppNavigation();
  const { onSubmit, sourceScreen, product } = useParams(Routes.INVESTMENT_KNOWLEDGE_DASHBOARD);
  const lastProduct = useAppSelector(getLastAvailableScreenProduct);
  const isTrade = (product ?? lastProduct) === ProductEnum.ACTIVE_TRADING;
  const [isSecondPage, showSecondPage, showFirstPage] = useBooleanState();

  const goBack = () => {
    if (isSecondPage) showFirstPage();
    else navigation.goBack();
    return true;
  };
  useBackHandler(goBack);

  const page = {
    isInsideDashboard: true,
    product: isTrade ? ProductEnum.ACTIVE_TRADING : ProductEnum.WEALTH,
    submitAction: patchDashboardKycDetails,
    footer: SubmitFooter,
    navigateToKYCScreen: (move?: StepMove) => {
      if (move?.navScreenProps?.isKnowledgePassed) onSubmit?.run();
      // The customer has chosen to go on without complex products.
      else if (isSecondPage) navigation.goBack();
      else showSecondPage();
    },
  };

  return (
    <PageWrapper theme="light">
      <Header
        title={texts.title}
        titleVariant="headline4"
        color={getColor('N.15')}
        subTitle={texts.subtitle}
        subtitleColor="N.15"
        goBack={goBack}
      />
      {isSecondPage ? (
        <InvestmentKnowledgeForAt {...page} sourceScreen={sourceScreen} onGoBack={goBack} />
      ) : (
        <InvestmentKnowledge {...page} />
      )}
    </PageWrapper>
  );
}
