/*
 * Shows the dividend total and the latest payments in a bottom sheet. The payments are sorted and
 * cut here, from the same hook that gives the total. A press on a payment, or on the button when
 * there are payments, closes the sheet and then navigates.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import type { Dividend } from '@/store/trade-account/slice';
import { DIVIDENDS_SHEET_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { useBrokerageDividends } from '@/trade/holdings-watch/portfolio/useBrokerageDividends';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import type { SheetProps } from './DetailModal';
import { SheetRow } from './SheetRow';

/**
 * The number of payments listed; the rest are reached through the button.
 */
const SHOWN = 4;

/** The total and the latest payments, each of which leads to all that its security has paid. */
export function DividendsSheet({ isVisible, onDismiss }: SheetProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { portfolio_screen: texts, dividend_returns_screen: page } = useActTranslations();
  // Applies to the total alone. Each payment below is formatted in the currency in which it was
  // paid.
  const currency = useReportingCurrency();
  const { allDividends, totalDividends } = useBrokerageDividends();
  // Sorting works in place, so the list is copied first to leave the hook's own array as it was.
  // The dates are compared as text with the later one first, which follows the calendar as long as
  // they are written year first: 2024-03-01 comes before 2023-12-31.
  const latest = [...allDividends]
    .sort((one, other) => other.paymentDate.localeCompare(one.paymentDate))
    .slice(0, SHOWN);
  // Decides three things together: the caption, the button's label and what the button does. With
  // no payments, the button merely closes the sheet.
  const hasAny = latest.length > 0;

  // Dismissing first clears the parent's open state; otherwise the sheet would still be marked as
  // visible when the user comes back from the next screen.
  const openDividends = () => {
    onDismiss();
    navigation.navigate(ActRoutes.DIVIDENDS);
  };
  // The dividend itself yields the stock id, so the page opened is that of the security and not of
  // this one payment.
  const openDetails = (dividend: Dividend) => {
    onDismiss();
    navigation.navigate(ActRoutes.DIVIDEND_DETAILS, { stockId: getStockId(dividend) });
  };

  // Payments are keyed by their place in the list. That suffices because the rows keep no state of
  // their own here, and two payments may share a security and a date.
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={page.title_text} onDismiss={onDismiss}>
      <SheetRow
        value={
          <ZUITextView variant="Sub3-Semi" testID={ids.DIVIDEND_TOTAL_VALUE}>
            {formatCurrencyAmount(totalDividends, currency)}
          </ZUITextView>
        }
      >
        <ZUITextView variant="Body2-Reg">{page.total_text}</ZUITextView>
      </SheetRow>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {hasAny ? texts.latest_dividends_text : page.empty_text}
      </ZUITextView>
      {latest.map((dividend, index) => (
        <SheetRow
          key={index}
          testID={ids.DIVIDEND_ROW}
          value={
            <ZUITextView variant="Sub3-Semi" testID={ids.DIVIDEND_ROW_VALUE}>
              {formatCurrencyAmount(dividend.value, dividend.currency)}
            </ZUITextView>
          }
          onPress={() => openDetails(dividend)}
        >
          <ZUITextView variant="Sub3-Semi" numberOfLines={1}>
            {dividend.name}
          </ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03" testID={ids.DIVIDEND_ROW_DATE}>
            {getDate(dividend.paymentDate)}
          </ZUITextView>
        </SheetRow>
      ))}
      <ZelButton
        size="large"
        containerStyle={{ marginTop: spacing.s4 }}
        onPress={hasAny ? openDividends : onDismiss}
      >
        {hasAny ? texts.all_dividends_cta : texts.okay_cta}
      </ZelButton>
    </ZUIBottomSheetModal>
  );
}
