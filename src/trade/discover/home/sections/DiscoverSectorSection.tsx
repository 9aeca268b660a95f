/*
 * Shows a list of collections as tabs next to a panel with the chosen one's first securities. The
 * component's own state is just the chosen id; the collection is looked up in the props on each
 * render, and that one result feeds the highlight, the panel and the logged events. Pressing a row
 * changes the id, while the link under the securities opens the whole collection.
 */
import { useRoute } from '@react-navigation/native';
import { Fragment, useState } from 'react';
import { View } from 'react-native';

import { CollectionTypeEnum } from '@/constants/discover';
import { getStockId } from '@/constants/security';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DISCOVER_SECTOR_SECTION_EVENTS as EVENTS } from '@/services/analytics/tradeDiscover';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { StockCardContainer } from '@/trade/security/components/StockCardContainer';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { SectionTitle } from '@/ui/text/SectionTitle';
import { makeStyles } from '@/ui/theme/useTheme';

import { RenderLeftCol } from './RenderLeftCol';
import { useOpenCollection } from './useOpenCollection';

/**
 * The most securities the panel lists; slice leaves a shorter list whole, so 3 stocks give 3
 * cards.
 */
const SHOWN = 5;

interface DiscoverSectorSectionProps {
  sectorData: readonly CollectionSummary[];
  /** Empty where the screen's title says it. */
  title: string;
  /**
   * Passed on when a collection is opened; it doesn't filter sectorData.
   */
  collectionType?: CollectionTypeEnum;
}

/** Sectors in a column, and beside them (below, where text is large) the first securities of the chosen one. */
export function DiscoverSectorSection({
  sectorData,
  title,
  collectionType = CollectionTypeEnum.SECTOR,
}: DiscoverSectorSectionProps) {
  const styles = useStyles();
  const isLarge = useLargeText();
  const screen = useRoute().name;
  const openCollection = useOpenCollection(collectionType);
  // Undefined matches no id, so the first sector is shown until a row is pressed.
  const [chosenId, setChosenId] = useState<string>();
  // Keeping the id and not the object lets refreshed data show at once. If the chosen id is
  // missing from new data, the first sector takes over.
  const sector = sectorData.find(({ id }) => id === chosenId) ?? sectorData[0];
  // Has to stay below the hooks: returning before them would change their number between renders.
  if (!sector) return null;
  // Serves the events only, and is undefined when the sector has no logo tickers.
  const exchange = sector.logoTickers[0]?.country;

  // A press on the row already chosen is logged too, though the state then stays the same.
  const choose = ({ id, name }: CollectionSummary) => {
    logAnalytics(EVENTS.sectorCategoryClick(exchange, name, id));
    setChosenId(id);
  };
  const viewAll = () => {
    logAnalytics(EVENTS.viewMoreClick(exchange, sector.name, sector.id));
    openCollection(sector);
  };
  return (
    <View>
      {title !== '' && <SectionTitle variant="Label2-Wide">{title}</SectionTitle>}
      <View style={[styles.columns, isLarge && styles.stacked]}>
        <View role="tablist" {...arrowKeys('tab')} style={!isLarge && styles.sectors}>
          {sectorData.map((one) => (
            <RenderLeftCol
              key={one.id}
              categoryData={one}
              activeSector={sector.id}
              onPress={choose}
            />
          ))}
        </View>
        <View
          role="tabpanel"
          aria-label={sector.name}
          style={[styles.panel, !isLarge && styles.beside]}
        >
          {sector.stocks?.slice(0, SHOWN).map((stock) => (
            <Fragment key={getStockId(stock)}>
              <StockCardContainer
                {...stock}
                showPrice={false}
                showExchangeLabel={false}
                screen={screen}
                style={styles.stock}
                onStockCardPress={() =>
                  logAnalytics(EVENTS.stockCardPress(exchange, sector.name, stock.ticker))
                }
              />
              <ZUIDivider color="B06" />
            </Fragment>
          ))}
          <ViewAllCta onPress={viewAll} />
        </View>
      </View>
    </View>
  );
}

/**
 * Side by side, the list keeps a width of 132 and the panel takes the rest. Stacked, both of those
 * styles are left off.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  columns: {
    flexDirection: 'row',
    marginTop: spacing.s1,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.materialOutlineVariant,
  },
  stacked: { flexDirection: 'column' },
  sectors: { width: 132 },
  beside: { flex: 1 },
  panel: {
    paddingLeft: spacing.s2,
    paddingRight: spacing.s3,
    paddingBottom: spacing.s3,
    backgroundColor: colors.W01,
  },
  stock: { gap: spacing.s2 },
}));
