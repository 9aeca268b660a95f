/*
 * Draws the button that lengthens or shortens a list whose row limit is kept by the parent. A
 * press logs the action, hands the new limit to `handleClick` and then flips the button's own
 * expanded flag. That flag is all the button knows of the list's state, so the parent's limit has
 * to start at `FIRST_ROWS` for the label and the list to agree.
 */
import { useState } from 'react';

import { useTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { legacyColors } from '@/ui/theme/legacyColors';
import { useTheme } from '@/ui/theme/useTheme';
import { logPortfolioDataEvent } from '@/wealth/information/popup/shared/logPortfolioDataEvent';
import type { PortfolioDataScope } from '@/wealth/information/scopes';

import { FIRST_ROWS } from './compositionLists';

interface ViewMoreButtonProps {
  /** With the number of rows to show. */
  handleClick: (rows: number) => void;
  listLength: number;
  portfolioType?: string;
  scope?: PortfolioDataScope;
}

const MORE = ['view_more_button_clicked', 'View more button clicked successfully'] as const;
const LESS = ['view_less_button_clicked', 'View less button clicked successfully'] as const;

/** Switches a list between its first rows and all of them. */
export function ViewMoreButton({
  handleClick,
  listLength,
  portfolioType,
  scope,
}: ViewMoreButtonProps) {
  const { general } = useTranslations();
  const { colors, isDark, spacing } = useTheme();
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => {
    // `isExpanded` keeps its value from before the press throughout this function. With 12 rows,
    // the first press logs `MORE` and passes 12; the second logs `LESS` and passes 5.
    const [action, outcome] = isExpanded ? LESS : MORE;
    logPortfolioDataEvent(scope, portfolioType, action, outcome);
    handleClick(isExpanded ? FIRST_ROWS : listLength);
    setExpanded(!isExpanded);
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      aria-expanded={isExpanded}
      throttleTime={0}
      onPress={toggle}
      style={{ alignSelf: 'center', padding: spacing.s3 }}
    >
      <AppText variant="button1" color={isDark ? colors.B07 : legacyColors.CHRISTMAS_ORANGE}>
        {isExpanded ? general.view_less_cta : general.view_more_cta}
      </AppText>
    </AnimatedRipple>
  );
}
