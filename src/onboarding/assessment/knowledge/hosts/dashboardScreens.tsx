import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { AdditionalInvestmentKnowledgeContainer } from '@/onboarding/assessment/knowledge/AdditionalInvestmentKnowledgeContainer';
import { InvestmentKnowledgeContainer } from '@/onboarding/assessment/knowledge/InvestmentKnowledgeContainer';
import { SubmitFooter } from '@/onboarding/flow/SubmitFooter';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { ZUIPageWrapper } from '@/ui/bars/ZUIPageWrapper';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

// The two pages as screens of their own: for what waits for a pass, and from the list of assessments.

const firstPage = { isFromDashboard: true, footer: OnboardingScreenFooter };
const secondPage = { isFromDashboard: true, footer: SubmitFooter };

export function InvestmentKnowledgeScreen() {
  const { page_title: title } = useTranslations().investment_knowledge_screen_new;
  const params = useParams(Routes.INVESTMENT_KNOWLEDGE);
  const product = params.isCka === 'true' ? ProductEnum.WEALTH : ProductEnum.ACTIVE_TRADING;
  return (
    <ZUIPageWrapper navigationBarProps={{ title }}>
      <InvestmentKnowledgeContainer
        {...firstPage}
        key={product}
        product={product}
        route={{ params }}
      />
    </ZUIPageWrapper>
  );
}

export function AdditionalInvestmentKnowledgeScreen() {
  const { page_title: title } = useTranslations().investment_knowledge_screen_new;
  const { product = ProductEnum.ACTIVE_TRADING, ...params } = useParams(
    Routes.ADDITIONAL_INVESTMENT_KNOWLEDGE,
  );
  return (
    <ZUIPageWrapper navigationBarProps={{ title }}>
      <AdditionalInvestmentKnowledgeContainer
        {...secondPage}
        product={product}
        route={{ params }}
      />
    </ZUIPageWrapper>
  );
}

export function CkaCarRefresh() {
  const { navigate } = useAppNavigation();
  const { isCka, title, product } = useRefreshedCheck();
  return (
    <PageWrapper title={title}>
      <InvestmentKnowledgeContainer
        {...firstPage}
        key={product}
        product={product}
        openSecondPage={() => navigate(Routes.ADDITIONAL_CKA_CAR_REFRESH, { isCka })}
      />
    </PageWrapper>
  );
}

export function AdditionalCkaCarRefresh() {
  const { pop } = useAppNavigation();
  const { title, product } = useRefreshedCheck();
  return (
    <PageWrapper title={title}>
      <AdditionalInvestmentKnowledgeContainer
        {...secondPage}
        product={product}
        onGoBack={() => pop()}
      />
    </PageWrapper>
  );
}

function useRefreshedCheck() {
  const texts = useTranslations().brand_refresh.cka_car_refresh;
  const { isCka } = useParams(Routes.CKA_CAR_REFRESH, Routes.ADDITIONAL_CKA_CAR_REFRESH);
  return isCka
    ? { isCka, title: texts.cka_title, product: ProductEnum.WEALTH }
    : { isCka, title: texts.car_title, product: ProductEnum.ACTIVE_TRADING };
}
