/*
 * Shows a link card that opens the SRS screen, or nothing at all. Two store values decide: the
 * account's SRS_PORTFOLIO flag and whether the wealth onboarding is completed. The container
 * passes its own style through, and an absent card leaves no empty wrapper behind.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { Routes } from '@/constants/routes';
import { Bank } from '@/forms-charts/icons/Bank';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { selectIsWealthOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { LinkCard } from '@/ui/surfaces/LinkCard';

/** Leads from the catalogue to what retirement savings can buy. */
export function SRSCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const texts = useTranslations().srs_screen;
  const isOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.SRS_PORTFOLIO),
  );
  const isOnboarded = useAppSelector(selectIsWealthOnboardingCompleted);
  // Either condition alone hides the card. The check stands below the hooks because React needs
  // the same hooks to run on every render.
  if (!isOn || !isOnboarded) return null;
  return (
    <LinkCard
      icon={Bank}
      title={texts.screen_caption}
      description={texts.description_text}
      style={style}
      onPress={() => navigate(Routes.SRS_SCREEN)}
    />
  );
}
