import type { Ref } from 'react';
import { View } from 'react-native';

import type { GroupedPortfolio, Portfolio } from '@/store/portfolio/records';

/** What the owner of a list does for its cards. */
export interface PortfolioCardActions {
  onAddFunds: (portfolio: Portfolio) => void;
  handleRecurringTransfer: (portfolio: Portfolio) => void;
  onDelete: (portfolio: Portfolio) => void;
  onEditPortfolioName: (portfolio: Portfolio) => void;
  /** The hint at the menu is showing. */
  isTooltipVisible: boolean;
  handleHideTooltip: () => void;
}

/** Without `onAddFunds` a card only shows its portfolio: it has no menu and no buttons. */
export interface PortfolioCardProps extends Partial<PortfolioCardActions> {
  portfolio: GroupedPortfolio;
  onPress?: (portfolio: GroupedPortfolio) => void;
  /** This card carries the hint at the menu. */
  shouldShowCoachMark?: boolean;
  ref?: Ref<View>;
}
