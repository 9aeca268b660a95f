/*
 * Folds its children away under a pressable header and shows them after a press. One local flag,
 * closed at first, drives the caret, the expanded state for screen readers and the collapsible
 * view, so the three can't disagree. The flag isn't stored, and a new mount starts folded again.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { GROUPED_PORTFOLIOS_DASHBOARD_EVENTS } from '@/services/analytics/portfolios';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ DORMANT_SECTION: 'dormant_section' });

/** Portfolios that everything was taken out of, folded away until somebody looks for them. */
export function DormantSection({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const texts = useTranslations().grouped_portfolios_tab;
  const [isOpen, setOpen] = useState(false);
  const toggle = () => {
    // `isOpen` still holds the value from before the press, so the opening is logged and the
    // folding isn't.
    if (!isOpen) logAnalytics(GROUPED_PORTFOLIOS_DASHBOARD_EVENTS.dormantSectionExpand());
    setOpen(!isOpen);
  };
  // The children are handed on in both states; `expanded` alone tells `ZUICollapsibleView` whether
  // to show them.
  return (
    <View style={styles.section} testID={testIds.DORMANT_SECTION}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        showRipple={false}
        scaleOnPress={false}
        throttleTime={0}
        hitSlop={16}
        style={styles.header}
        onPress={toggle}
      >
        <ZUITextView variant="Sub2-Semi">{texts.dormant_portfolio_section_title_text}</ZUITextView>
        <ZUIIcon
          source={CaretDown}
          size={24}
          color="B07"
          style={isOpen && { transform: [{ rotate: '180deg' }] }}
        />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen} style={styles.content}>
        {children}
      </ZUICollapsibleView>
    </View>
  );
}

/**
 * Only the top and bottom have a border width, which sets the section off with two thin lines and
 * leaves the sides open.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  section: {
    marginTop: spacing.s6,
    paddingVertical: spacing.s3,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  content: { marginTop: spacing.s2 },
}));
