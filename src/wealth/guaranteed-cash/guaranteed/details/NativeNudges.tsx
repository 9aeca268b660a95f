import { View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectPortfolioNativeNudge } from '@/store/portfolio/selectors';
import { useTheme } from '@/ui/theme/useTheme';
import { PortfolioNativeNudge } from '@/wealth/dashboard/portfolio-details/nudges/PortfolioNativeNudge';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

/** The portfolio's nudges, which reach beyond the page's side margins. */
export function NativeNudges({ portfolio: { id, type } }: TermProps) {
  const { spacing } = useTheme();
  const hasNudges = useAppSelector((state) => selectPortfolioNativeNudge(state, id).length > 0);
  if (!hasNudges) return null;
  return (
    <View style={{ marginHorizontal: -spacing.s4 }}>
      <PortfolioNativeNudge id={id} portfolioType={type} />
    </View>
  );
}
