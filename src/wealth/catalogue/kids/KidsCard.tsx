import type { StyleProp, ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as baby from '@/forms-charts/icons/phosphor/baby';
import { useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { LinkCard } from '@/ui/surfaces/LinkCard';

const Baby = createIcon(baby.fill, phosphor);

/** Leads from the catalogue to the children's portfolios. With transfer plans, none is created for a child. */
export function KidsCard({ style }: { style?: StyleProp<ViewStyle> }) {
  const { navigate } = useAppNavigation();
  const { isEnabled } = useFeatureToggle();
  const texts = useTranslations().ovra_kids.catalogue_card;
  if (isEnabled('transferPlan')) return null;
  return (
    <LinkCard
      icon={Baby}
      title={texts.title}
      description={texts.description}
      style={style}
      onPress={() => navigate(Routes.KIDS_INTRO)}
    />
  );
}
