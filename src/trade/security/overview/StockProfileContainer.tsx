import { View } from 'react-native';

import { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { STOCK_PROFILE_EVENTS } from '@/services/analytics/tradeSecurity';
import { useAppSelector } from '@/store/hooks';
import { StockCard } from '@/trade/security/components/StockCard';
import { selectProfileText, selectStockOverviewData } from '@/trade/security/store/selectors';
import { SectionWrapper } from '@/ui/surfaces/SectionWrapper';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  CONTAINER: 'stock_profile_container',
  ACCORDION: 'stock_profile_accordion',
  CONTENT: 'stock_profile_content',
  STOCK_TITLE: 'stock_profile_title',
});

/** Who the company is and, once opened, what it does. */
export function StockProfileContainer({ stockId }: { stockId: string }) {
  const styles = useStyles();
  const { about_caption } = useActTranslations().stock_details_screen;
  const profile = useAppSelector((state) => selectProfileText(state, stockId));
  const overview = useAppSelector((state) => selectStockOverviewData(state, stockId));
  if (!profile || !overview) return null;

  const { ticker, country, currency, name, fullName, stockDetails } = overview;
  return (
    <View testID={testIds.CONTAINER}>
      <SectionWrapper
        title={about_caption}
        expandedByDefault={false}
        testID={testIds.ACCORDION}
        // The reports count the state that the section leaves.
        onExpandClick={(willExpand) =>
          logAnalytics(STOCK_PROFILE_EVENTS.expandClick(willExpand ? 'collapse' : 'expand', ticker))
        }
        headerBottomComponent={
          <View style={styles.untouchable}>
            <StockCard
              ticker={ticker}
              country={country}
              currency={currency}
              name={fullName || name}
              capitalizeName={country === ExchangeEnum.SG && Boolean(fullName)}
              currentPrice={stockDetails.currentPrice}
              lastClosingPrice={stockDetails.lastClosingPrice}
              showPrice={false}
              showPriceChange={false}
              disablePress
              testID={testIds.STOCK_TITLE}
              style={styles.card}
            />
          </View>
        }
      >
        <ZUITextView variant="Body2-Reg" color="B02" testID={testIds.CONTENT}>
          {profile}
        </ZUITextView>
      </SectionWrapper>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  untouchable: { pointerEvents: 'none', marginTop: spacing.s3 },
  card: { paddingHorizontal: 0, paddingVertical: 0 },
}));
