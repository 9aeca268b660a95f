/*
 * Shows the most recent payouts on the dashboard and opens a sheet with the full list. One sorted
 * array feeds both, so the short list is the beginning of the long one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MonthlyPayoutModal } from './MonthlyPayoutModal';
import { MonthRow, type Payout, PayoutHeading } from './PayoutRow';
import { useTableStyles } from './tableStyles';
import { interestIncomeDashboardTestIDs as testIDs } from './testIds';

/**
 * With six payouts, four appear here and all six in the sheet.
 */
const SHOWN = 4;

/** The latest payouts, and the way to all of them. */
export function PayoutList({ months, emptyText }: { months: Payout[]; emptyText: string }) {
  const styles = useStyles();
  const table = useTableStyles();
  const texts = useActTranslations().interest_income_dashboard_screen;
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Sorts a copy, since `sort` would otherwise reorder the array of the caller. Comparing dates as
  // text gives the order of time when they are written year first: '2026-04-01' comes before
  // '2026-03-01' here.
  const payouts = [...months].sort((a, b) => b.date.localeCompare(a.date));
  // Without payouts, `emptyText` takes the place of the heading and the button to the sheet goes
  // too. The sheet itself stays mounted and is merely switched by `isVisible`.
  return (
    <View>
      <View style={styles.head}>
        <TextView role="heading" variant="Body-Bolder-Lg" style={styles.title}>
          {texts.monthly_payouts_text}
        </TextView>
        {payouts.length > 0 && (
          <ZelButton
            variant="plain"
            size="small"
            testID={testIDs.VIEW_ALL_CTA}
            onPress={() => setSheetOpen(true)}
          >
            {texts.view_all_cta}
          </ZelButton>
        )}
      </View>
      {payouts.length > 0 ? (
        <PayoutHeading testIDs={testIDs} />
      ) : (
        <TextView color="materialOnSurfaceVariant">{emptyText}</TextView>
      )}
      {payouts.slice(0, SHOWN).map((payout) => (
        <MonthRow key={payout.date} payout={payout} testIDs={testIDs} style={table.divided} />
      ))}
      <MonthlyPayoutModal
        isVisible={isSheetOpen}
        payouts={payouts}
        onDismiss={() => setSheetOpen(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 32 },
  title: { flex: 1 },
}));
