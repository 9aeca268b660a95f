import { View } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { spacing } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import { RiskRatingProgress } from './RiskRatingProgress';
import { useCatalogueRisk } from './useCatalogueRisk';

const strip = {
  alignItems: 'center',
  padding: spacing.xxs,
  backgroundColor: legacyColors.CHATHAMS_BLUE,
} as const;

/** The risk that the catalogue gives a managed portfolio; nothing while it isn't known. */
export function CatalogueRisk({ portfolioType }: { portfolioType: PortfolioType }) {
  const risk = useCatalogueRisk(portfolioType);
  if (!risk) return null;
  return (
    <View style={strip}>
      <RiskRatingProgress {...risk} />
    </View>
  );
}
