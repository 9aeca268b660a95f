/*
 * Shows a link card whose title and description depend on whether the store holds a basket id. A
 * press goes to the same intro screen in both cases, so only the words differ here and not the
 * way.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { SparklesTwoFiled } from '@/forms-charts/icons/SparklesTwoFiled';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectIsManagedOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { selectBasketId } from '@/wealth/catalogue/store/basketSelectors';

/** Leads from the catalogue to the quiz, or to the basket that came of it. The onboarding has a quiz of its own. */
export function RecommenderCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().recommender_quiz.catalogue_card;
  // Compared with undefined, so a falsy id such as 0 would still count as a basket.
  const hasBasket = useAppSelector(selectBasketId) !== undefined;
  const isOnboarded = useAppSelector(selectIsManagedOnboardingCompleted);
  // Returns only after the hooks above: React needs them to run in the same order on each render.
  if (!isOnboarded) return null;
  return (
    <LinkCard
      icon={SparklesTwoFiled}
      title={hasBasket ? texts.basket_title : texts.title}
      description={hasBasket ? texts.basket_description : texts.description}
      style={style}
      onPress={() => navigate(Routes.PORTFOLIO_RECOMMENDER_INTRO_SCREEN)}
    />
  );
}
