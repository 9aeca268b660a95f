import { useState } from 'react';

import { AllFilterEnum, EXCHANGE_FLAGS, ExchangeEnum } from '@/constants/trade';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { roundFlags } from '@/forms-charts/icons/roundFlags';
import { useActTranslations } from '@/localisation/context';
import { MARKET_SELECTOR_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { type MarketEntry, MarketSelectSheet } from './MarketSelectSheet';
import type { ExchangeFilter, Market } from './positions';

interface MarketSelectorProps {
  selectedMarket?: Market;
  defaultMarket?: Market;
  exchangeFilters: readonly ExchangeFilter[];
  onSelect: (market: Market, makeDefault: boolean) => void;
}

const flagOf = (market: Market) =>
  market === AllFilterEnum.ALL || market === ExchangeEnum.CRYPTO
    ? undefined
    : roundFlags[EXCHANGE_FLAGS[market]];

/** Shows the market to which the list is narrowed, and opens the choice. */
export function MarketSelector({
  selectedMarket = AllFilterEnum.ALL,
  defaultMarket = AllFilterEnum.ALL,
  exchangeFilters,
  onSelect,
}: MarketSelectorProps) {
  const styles = useStyles();
  const texts = useActTranslations().general.market_selector;
  const [isVisible, setVisible] = useState(false);
  const markets: MarketEntry[] = [
    { name: texts.all_markets_text, value: AllFilterEnum.ALL },
    ...exchangeFilters.map(({ label, value }) => ({ name: label, value, flag: flagOf(value) })),
  ];
  const flag = flagOf(selectedMarket);
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isVisible}
        hitSlop={6}
        testID={ids.MARKET_SELECT_CTA}
        style={styles.pill}
        onPress={() => setVisible(true)}
      >
        {flag && <ZUIIcon source={flag} size={16} />}
        <TextView variant="Label-Bolder-Lg">
          {markets.find(({ value }) => value === selectedMarket)?.name}
        </TextView>
        <ZUIIcon source={CaretDown} size={11} color="B01" />
      </AnimatedRipple>
      <MarketSelectSheet
        isVisible={isVisible}
        markets={markets}
        selected={selectedMarket}
        defaultValue={defaultMarket}
        onConfirm={(market, makeDefault) => {
          setVisible(false);
          onSelect(market, makeDefault);
        }}
        onDismiss={() => setVisible(false)}
      />
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 32,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.materialOutlineVariant,
    borderRadius: 6,
    backgroundColor: colors.neutralContainer,
  },
}));
