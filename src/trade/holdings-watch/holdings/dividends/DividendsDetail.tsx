/*
 * Shows what one security has paid: the total, then each payment with its date. The route gives
 * only a stock id; the container splits it into ticker and exchange for the bar and uses it to
 * find the payments in the result of useDividends. The bar lies outside WhenLoaded, so the way
 * back is there whatever the load does, and only the body depends on it.
 */
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { splitStockId } from '@/constants/security';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { getDate } from '@/localisation/dates';
import { AmountList } from '@/trade/holdings-watch/holdings/AmountList';
import { DIVIDENDS_SHEET_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import type { StockDividends } from '@/trade/holdings-watch/portfolio/totals';
import { SecondaryEmptyView } from '@/ui/feedback/SecondaryEmptyView';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DividendDetailNavBar } from './DividendDetailNavBar';
import { useDividends } from './useDividends';

/** The payments of one security. */
export function DividendsDetail() {
  // The route is read here and the data in the container, whose hooks thus run below the product
  // context.
  const { stockId } = useParams(ActRoutes.DIVIDEND_DETAILS);
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <DividendDetailContainer stockId={stockId} />
    </ProductContextWrapper>
  );
}

function DividendDetailContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const texts = useActTranslations().dividend_returns_screen;
  const { exchangeWiseDividends, hasData, load } = useDividends();
  const { ticker, exchange } = splitStockId(stockId);
  // Found in two steps, first by market, then by the whole stock id and not the ticker. It is
  // undefined when the market is absent or has no entry for the id, and both cases end in the text
  // for no payments. Until the data is there, only the name in the bar is affected.
  const paid = exchangeWiseDividends[exchange]?.dividendsByStockId[stockId];
  return (
    <View style={styles.page}>
      <DividendDetailNavBar
        ticker={ticker}
        name={paid?.dividendsList[0]?.name}
        exchange={exchange}
      />
      <WhenLoaded load={load} hasData={hasData}>
        {paid ? (
          <Payments {...paid} />
        ) : (
          <SecondaryEmptyView icon={EmptyDrawing} iconSize={200} title={texts.no_payments_text} />
        )}
      </WhenLoaded>
    </View>
  );
}

function Payments({ value, dividendsList }: StockDividends) {
  const styles = useStyles();
  const texts = useActTranslations().dividend_returns_screen;
  // Copied first, because sort works in place and would reorder the list handed in. The dates are
  // compared as text, which matches their order in time as long as they are written year first,
  // then month and day with leading zeros. Comparing other with one, not one with other, turns the
  // order to descending.
  const latestFirst = [...dividendsList].sort((one, other) =>
    other.paymentDate.localeCompare(one.paymentDate),
  );
  // The total is shown in the currency of the first payment, so it relies on the payments sharing
  // one; each row uses its own. Two payments may fall on the same date, so the index is added to
  // keep the keys distinct. accessible makes a row one element for screen readers, which then read
  // date and amount together.
  return (
    <>
      <View style={styles.total}>
        <TextView variant="Label-Regular-Lg" color="materialOnSurfaceVariant">
          {texts.total_text}
        </TextView>
        <TextView variant="Price2-Reg" testID={ids.DIVIDEND_TOTAL_VALUE}>
          {formatCurrencyAmount(value, dividendsList[0]?.currency ?? '')}
        </TextView>
      </View>
      <AmountList
        titles={[texts.payment_date_text, texts.dividends_list_header_text]}
        data={latestFirst}
        keyExtractor={({ paymentDate }, index) => paymentDate + index}
        renderItem={({ item }) => (
          <View accessible testID={ids.DIVIDEND_ROW} style={styles.row}>
            <TextView variant="Body-Regular-Md" testID={ids.DIVIDEND_ROW_DATE}>
              {getDate(item.paymentDate)}
            </TextView>
            <TextView
              variant="Body-Bolder-Md"
              testID={ids.DIVIDEND_ROW_VALUE}
              style={styles.figures}
            >
              {formatCurrencyAmount(item.value, item.currency)}
            </TextView>
          </View>
        )}
      />
    </>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.materialContainerLow },
  total: { gap: spacing.s1, padding: spacing.s4, paddingTop: spacing.s6 },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: spacing.s4 },
  figures: fonts.figures,
}));
