/*
 * Draws the account overview as a set of tiles and keeps the matching sheets next to them. One
 * state value names the figure whose sheet is open: a tile sets it, a dismissal clears it, and
 * each sheet compares it with its own name. Most amounts come formatted from one hook, and tile
 * and sheet share them, so the two can't disagree. The sheets for realised returns and dividends
 * load their own data instead.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Clock } from '@/forms-charts/icons/Clock';
import { GraphUp } from '@/forms-charts/icons/GraphUp';
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useActTranslations } from '@/localisation/context';
import { OVERVIEW_SECTION_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { useReportingCurrency } from '@/trade/holdings-watch/portfolio/useReportingCurrency';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { CashDetailModal } from './CashDetailModal';
import { DetailModal } from './DetailModal';
import { DividendsSheet } from './DividendsSheet';
import { MovementFigure } from './MovementFigure';
import { NetInvestedDetailModal } from './NetInvestedDetailModal';
import { OverviewTile } from './OverviewTile';
import { RealisedPnlSheet } from './RealisedPnlSheet';
import { UnrealisedPnl } from './UnrealisedPnl';
import { useOverviewFigures } from './useOverviewFigures';

/**
 * Tiles and sheets are both named by these keys, which lets the compiler catch a misspelt one.
 * PNL_VALUE is left out because it marks the amount inside a tile, not a tile.
 */
type Figure = Exclude<keyof typeof ids, 'PNL_VALUE'>;

/** The account in six figures, each with a sheet that says more. */
export function OverViewSection() {
  const styles = useStyles();
  const texts = useActTranslations().portfolio_screen;
  const currency = useReportingCurrency();
  const figures = useOverviewFigures(currency);
  // Undefined means that no sheet is open. As there is a single value, two sheets can't be open at
  // once.
  const [open, setOpen] = useState<Figure>();

  // The props that the tiles have in common. The test id is looked up by the same key that opens
  // the sheet.
  const tile = (figure: Figure, label: string) => ({
    label,
    helpIcon: HelpFilled,
    testID: ids[figure],
    onPress: () => setOpen(figure),
  });
  // Pairs with tile: the same key must be given to both, or a press would open nothing or the
  // wrong sheet.
  const sheet = (figure: Figure) => ({
    isVisible: open === figure,
    onDismiss: () => setOpen(undefined),
  });
  // The value is an element, not a string, so it is drawn as it stands. The tile has a second
  // instance of the same component, with a test id that this one lacks.
  const unrealised = {
    label: texts.unrealised_pnl_label,
    description: texts.unrealised_pnl_description,
    value: <UnrealisedPnl currency={currency} />,
    icon: GraphUp,
  };
  // Uses the same string as the tile for the pending balance.
  const pending = {
    label: texts.pending_balance_label,
    description: texts.pending_balance_description,
    value: figures.pending,
    icon: Clock,
  };

  // For dividends, the extra spread must come after the one from tile, since it replaces onPress
  // with undefined when there are none. When there are some, the expression is false and spreads
  // nothing, so the press stays.
  return (
    <View style={styles.section}>
      <TextView role="heading" variant="Body-Bolder-Lg">
        {texts.overview_text}
      </TextView>
      <View style={styles.tiles}>
        <OverviewTile
          {...tile('NET_INVESTED', texts.net_invested_text)}
          value={figures.netInvested}
        />
        <OverviewTile {...tile('CASH', texts.cash_text)} value={figures.cash} />
        <OverviewTile
          {...tile('UNREALISED_PNL', texts.unrealised_pnl_label_text)}
          renderValue={() => <UnrealisedPnl currency={currency} testID={ids.PNL_VALUE} />}
        />
        <OverviewTile
          {...tile('REALISED_PNL', texts.realised_pnl_text)}
          renderValue={() => (
            <MovementFigure value={figures.totalRealizedPnl} currency={currency} />
          )}
        />
        <OverviewTile
          {...tile('DIVIDENDS_YTD', texts.dividends_text)}
          {...(!figures.hasDividends && { onPress: undefined })}
          value={figures.dividends}
        />
        <OverviewTile {...tile('PENDING_BALANCE', texts.pending_text)} value={figures.pending} />
      </View>

      <NetInvestedDetailModal
        {...sheet('NET_INVESTED')}
        equityValue={figures.equity}
        optionsValue={figures.options}
      />
      <CashDetailModal {...sheet('CASH')} cashValue={figures.cash} />
      <DetailModal
        {...sheet('UNREALISED_PNL')}
        title={texts.unrealised_pnl_label_text}
        items={[unrealised]}
      />
      <RealisedPnlSheet {...sheet('REALISED_PNL')} />
      <DividendsSheet {...sheet('DIVIDENDS_YTD')} />
      <DetailModal
        {...sheet('PENDING_BALANCE')}
        title={texts.pending_balance_text}
        items={[pending]}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { marginVertical: spacing.s6 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2, marginTop: spacing.s3 },
}));
