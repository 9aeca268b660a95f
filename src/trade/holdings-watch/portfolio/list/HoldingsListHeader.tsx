import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { PnlTypeEnum, ReturnTypeEnum } from '@/trade/holdings-watch/portfolio/enums';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { useSplit } from '@/ui/surfaces/useSplit';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { MarketSelector } from './MarketSelector';
import type { ExchangeFilter, Market } from './positions';

interface HoldingsListHeaderProps {
  selectedMarket: Market;
  defaultMarket: Market;
  exchangeFilters: readonly ExchangeFilter[];
  defaultPnlValue: PnlTypeEnum;
  defaultReturnTypeValue: ReturnTypeEnum;
  onMarketSelect: (market: Market, makeDefault: boolean) => void;
  onPnlSelect: (type: PnlTypeEnum) => void;
  onReturnTypeSelect: (type: ReturnTypeEnum) => void;
}

const RETURN_TYPES = [
  { label: '%', key: ReturnTypeEnum.PERCENTAGE },
  { label: '$', key: ReturnTypeEnum.ABSOLUTE },
];

export function HoldingsListHeader(props: HoldingsListHeaderProps) {
  const styles = useStyles();
  const split = useSplit();
  const isTextLarge = useLargeText();
  const texts = useActTranslations().portfolio_screen;
  const pnlTypes = [
    { label: texts.unrealised_pnl_label_text, key: PnlTypeEnum.UNREALISED },
    { label: texts.daily_pnl_label_text, key: PnlTypeEnum.DAILY },
  ];
  return (
    <View style={styles.header}>
      <View style={[styles.row, styles.wraps]}>
        <TextView role="heading" variant="Body-Bolder-Lg" style={split.start}>
          {texts.holdings_text}
        </TextView>
        <MarketSelector
          selectedMarket={props.selectedMarket}
          defaultMarket={props.defaultMarket}
          exchangeFilters={props.exchangeFilters}
          onSelect={props.onMarketSelect}
        />
      </View>
      <View style={[styles.row, styles.wraps]}>
        <SegmentControl
          {...choiceOf(pnlTypes, props.defaultPnlValue, props.onPnlSelect)}
          style={[styles.pnl, isTextLarge && styles.whole]}
        />
        <SegmentControl
          {...choiceOf(RETURN_TYPES, props.defaultReturnTypeValue, props.onReturnTypeSelect)}
          style={styles.returns}
        />
      </View>
    </View>
  );
}

/** The control speaks in positions, the list in keys. */
const choiceOf = <Key extends string>(
  segments: { label: string; key: Key }[],
  initial: Key,
  onSelect: (key: Key) => void,
) => ({
  segments,
  initialIndex: segments.findIndex(({ key }) => key === initial),
  onSelect: (index: number) => onSelect(segments[index]?.key ?? initial),
});

const useStyles = makeStyles(({ spacing }) => ({
  header: { gap: spacing.s3, paddingBottom: spacing.s2 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  wraps: { flexWrap: 'wrap', gap: spacing.s2 },
  pnl: { flex: 1, maxWidth: 240 },
  whole: { flexBasis: '100%', maxWidth: '100%' },
  returns: { width: 68 },
}));
