import type { ComponentProps } from 'react';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as coins from '@/forms-charts/icons/phosphor/hand-coins';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { useTheme } from '@/ui/theme/useTheme';

const Coins = createIcon(coins.regular, phosphor);

/** Offers one type of cash portfolio. */
export function AddPortfolioCard(card: Omit<ComponentProps<typeof LinkCard>, 'icon' | 'style'>) {
  const { spacing } = useTheme();
  return <LinkCard {...card} icon={Coins} style={{ marginTop: spacing.s4 }} />;
}
