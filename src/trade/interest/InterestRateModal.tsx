/*
 * Explains the interest rate in a bottom sheet, with the threshold filled into the description and
 * the rate table below it. Whether the sheet is open is up to the parent, which passes `isVisible`
 * and reacts to `onDismiss`; the table fetches its own rate from the store.
 */
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZelBottomSheetModal } from '@/ui/modals/ZelBottomSheetModal';
import { TextView } from '@/ui/text/TextView';
import { useTheme } from '@/ui/theme/useTheme';

import { RateTiers } from './InterestIncomeTable';
import { THRESHOLD_VALUES } from './interestRules';
import { interestRateTestIDs as testIDs } from './testIds';

export function InterestRateModal(sheet: { isVisible: boolean; onDismiss: () => void }) {
  const { spacing } = useTheme();
  const texts = useActTranslations().interest_income_dashboard_screen;
  return (
    <ZelBottomSheetModal {...sheet} title={texts.interest_rate_text} testID={testIDs.MODAL}>
      <TextView testID={testIDs.DESCRIPTION} style={{ marginBottom: spacing.s4 }}>
        {interpolate(texts.interest_rate_description_text, THRESHOLD_VALUES)}
      </TextView>
      <RateTiers />
    </ZelBottomSheetModal>
  );
}
