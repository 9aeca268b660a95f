/*
 * Shows the realised profit or loss in a bottom sheet, first in total and then market by market.
 * All the figures come from one hook, which also gives the order of the markets. A press on a
 * market closes the sheet and opens the returns for that market.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { PNL_MODAL_TEST_IDS as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { usePnlData } from '@/trade/holdings-watch/portfolio/usePnlData';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZelButton } from '@/ui/press/ZelButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import type { SheetProps } from './DetailModal';
import { MovementFigure } from './MovementFigure';
import { SheetRow } from './SheetRow';

/** The total and each market's part of it, which leads to that market's sales. */
export function RealisedPnlSheet({ isVisible, onDismiss }: SheetProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { portfolio_screen: texts, realized_returns_screen: page, general } = useActTranslations();
  // The currency of the total. Each market's row gets its currency along with its value, from its
  // own entry.
  const currency = useReportingCurrency();
  // The order list drives the rows, and the amounts are looked up by exchange. An empty list
  // leaves the total, with the empty text in place of the caption.
  const { exchangeWisePnl, orderedExchange, totalRealizedPnl } = usePnlData();
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={page.title_text}
      testID={ids.MODAL}
      onDismiss={onDismiss}
    >
      <SheetRow value={<MovementFigure value={totalRealizedPnl} currency={currency} />}>
        <ZUITextView variant="Body2-Reg">{page.total_text}</ZUITextView>
      </SheetRow>
      <ZUITextView variant="Caption1-Reg" color="B03">
        {orderedExchange.length > 0 ? texts.by_market_text : page.empty_text}
      </ZUITextView>
      {orderedExchange.map((exchange) => {
        // May be missing for a listed market. The row then shows the name without an amount, and
        // can still be pressed.
        const total = exchangeWisePnl[exchange];
        return (
          <SheetRow
            key={exchange}
            testID={ids.PNL_ROW}
            value={total && <MovementFigure {...total} testID={ids.ROW_VALUE} />}
            onPress={() => {
              // The sheet is dismissed before navigating, as in DividendsSheet, so that it isn't
              // still open on return.
              onDismiss();
              navigation.navigate(ActRoutes.REALIZED_RETURNS, { exchange });
            }}
          >
            <ZUITextView variant="Sub3-Semi" testID={ids.ROW_NAME}>
              {general.market_selector.market_name[exchange]}
            </ZUITextView>
          </SheetRow>
        );
      })}
      <ZelButton
        size="large"
        testID={ids.OKAY_CTA}
        containerStyle={{ marginTop: spacing.s4 }}
        onPress={onDismiss}
      >
        {texts.okay_cta}
      </ZelButton>
    </ZUIBottomSheetModal>
  );
}
