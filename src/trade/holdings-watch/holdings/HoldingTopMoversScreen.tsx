import { Fragment } from 'react';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import type { Holding } from '@/store/trade-account/slice';
import { SortedStocksList } from '@/trade/security/components/SortedStocksList';
import type { SortedStock } from '@/trade/security/components/sortStocks';
import { WhenLoaded } from '@/ui/feedback/WhenLoaded';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { HoldingsCard } from './HoldingsCard';
import { HoldingsHeading } from './HoldingsHeading';
import { NoHoldings } from './NoHoldings';
import { HoldingTopMoversContainerTestIDs as ids } from './testIds';
import { useHoldings } from './useHoldings';
import { useOpenHolding } from './useOpenHolding';
import { useOpenHoldings } from './useOpenHoldings';

const SHOWN = 20;

/** A fall counts as much as a rise. */
const topOf = (holdings: readonly SortedStock<Holding>[]) =>
  [...holdings]
    .sort(
      (one, other) =>
        Math.abs(other.priceChangePercent ?? 0) - Math.abs(one.priceChangePercent ?? 0),
    )
    .slice(0, SHOWN);

export function HoldingTopMoversScreen() {
  const { exchange } = useParams(ActRoutes.HOLDING_TOP_MOVERS);
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <HoldingTopMoversContainer exchange={exchange} />
    </ProductContextWrapper>
  );
}

function HoldingTopMoversContainer({ exchange }: { exchange?: ExchangeEnum }) {
  const { title_text } = useActTranslations().holdings_movers_screen;
  const { holdings, markets, isLoaded, load } = useHoldings();
  const market = markets.find((one) => one === exchange) ?? markets[0];
  return (
    <AnimatedBarWrapper showBackButton title={title_text}>
      <WhenLoaded load={load} hasData={isLoaded}>
        {market ? (
          <Movers market={market} holdings={holdings.filter(({ country }) => country === market)} />
        ) : (
          <NoHoldings />
        )}
      </WhenLoaded>
    </AnimatedBarWrapper>
  );
}

function Movers({ market, holdings }: { market: ExchangeEnum; holdings: readonly Holding[] }) {
  const styles = useStyles();
  const { holdings_movers_screen: texts, general } = useActTranslations();
  const openHolding = useOpenHolding(ActRoutes.HOLDING_TOP_MOVERS);
  const openAll = useOpenHoldings();
  return (
    <View testID={ids.CONTAINER} style={styles.page}>
      <ZUITextView
        variant="Body2-Reg"
        color="B03"
        testID={ids.DESCRIPTION}
        style={styles.description}
      >
        {`${texts.description_text} (${general.market_selector.market_name[market]})`}
      </ZUITextView>
      <HoldingsHeading testID={ids.LABELS} />
      <SortedStocksList keepStocksWithNullPrice stocks={holdings}>
        {(sorted) =>
          topOf(sorted).map((holding, index) => (
            <Fragment key={getStockId(holding)}>
              {index > 0 && <ZUIDivider color="B05" />}
              <HoldingsCard
                {...holding}
                testID={ids.HOLDING_CARD}
                onPress={() => openHolding(holding)}
              />
            </Fragment>
          ))
        }
      </SortedStocksList>
      <ZUITextButton upperCase containerStyle={styles.link} onPress={openAll}>
        {texts.view_holdings_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s12 },
  description: { marginBottom: spacing.s3 },
  link: { alignSelf: 'center', marginTop: spacing.s4 },
}));
