import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useDetailsLoad } from '@/app/product/useDetailsLoad';
import { useTranslations } from '@/localisation/context';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { PortfolioScreenWrapper } from '@/ui/wrappers/wealth/PortfolioScreenWrapper';
import { SectionRow } from '@/wealth/dashboard/shared/SectionCard';

interface MoneyListProps {
  title: string;
  /** Of whose details it shows a part. Without it the page was given all that it shows. */
  portfolioId?: number;
  /** As it is shown. Without it the list has no total row. */
  total?: string;
  totalLabel?: string;
  footnote?: string;
  bottomSpace?: number;
  testID?: string;
  children: ReactNode;
}

/** The page of one money flow of a portfolio: its tiles, then their total. */
export function MoneyList({
  title,
  portfolioId,
  total,
  totalLabel,
  footnote,
  bottomSpace = 140,
  testID,
  children,
}: MoneyListProps) {
  const styles = useStyles();
  const { general } = useTranslations();
  const { hasDetails, hasFailed, retry } = useDetailsLoad(portfolioId);
  const content =
    portfolioId === undefined || hasDetails ? (
      <View style={[styles.list, { paddingBottom: bottomSpace }]}>
        {children}
        {total !== undefined && (
          <View accessible style={styles.total}>
            <SectionRow label={totalLabel ?? general.total_text} value={total} />
          </View>
        )}
        {footnote !== undefined && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {footnote}
          </ZUITextView>
        )}
      </View>
    ) : hasFailed ? (
      <LoadFailed onRetry={retry} />
    ) : (
      <Loader />
    );
  return (
    // Without anything to press, the keyboard scrolls the page itself.
    <PortfolioScreenWrapper showBackButton tabIndex={0} title={title} testID={testID}>
      {content}
    </PortfolioScreenWrapper>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  list: { gap: spacing.s2, paddingTop: spacing.s7, paddingHorizontal: spacing.s4 },
  total: { padding: spacing.s4, borderRadius: radius.m, backgroundColor: colors.B06 },
}));
