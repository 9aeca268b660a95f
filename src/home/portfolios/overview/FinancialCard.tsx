import type { Navigate } from '@/app/navigation/routeParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getAdvisorsMetaData } from '@/store/user/selectors';

import { PromotionCard } from './PromotionCard';

interface FinancialCardProps {
  navigate: Navigate;
  /** The name of the customer's tier, which decides who they talk to. */
  plan: string | undefined;
}

/** Offers a first talk about the customer's plans. */
export function FinancialCard({ navigate, plan = '' }: FinancialCardProps) {
  const texts = useTranslations().portfolios_tab.financial_planning_card;
  const link = useAppSelector(getAdvisorsMetaData)?.advisorToTiers[plan]?.link;
  return (
    <PromotionCard
      caption={texts.financial_planning_caption}
      description={texts.financial_planning_text}
      ctaText={texts.schedule_call_cta}
      onPress={() =>
        // Who has no adviser of their own finds one on the connect page.
        link
          ? navigate(Routes.CALENDLY_WEBVIEW, { url: link, headerTitle: texts.schedule_call_cta })
          : navigate(Routes.ADVISE)
      }
    />
  );
}
