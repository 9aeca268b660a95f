/*
 * Holds one component per tab, each of which wraps its rows in `TabWrapper`. The wrapper owns the
 * row limit and passes it to the body as a function argument; a tab reports its `listLength` so
 * that the wrapper knows whether to offer more rows. The bodies then cut their lists to that
 * limit. With `fromCompositionCard` set, the top-ten, sector and country tabs add a header row
 * with the count.
 */
import { View } from 'react-native';

import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { ClassRing } from '@/wealth/information/composition/ClassRing';
import {
  type ClassEntry,
  type CompanyEntry,
  type CountryEntry,
  getHoldingShareText,
  getShownSymbol,
  type SectorEntry,
} from '@/wealth/information/composition/compositionLists';
import {
  CountryRow,
  DividedRows,
  SectorRow,
  ShareRow,
} from '@/wealth/information/composition/ShareRows';

import { ETFsBasedOnAssetClass } from './ETFsBasedOnAssetClass';
import { AssetComposition, Capsule, ColumnHeader, TabHeaderRow, testIds } from './headers';
import { SecuritiesTab } from './SecuritiesTab';
import { type TabFrameProps, TabWrapper } from './TabWrapper';

// The bodies of the older composition page's tabs. Their lists come sorted.

interface TabProps extends TabFrameProps {
  /**
   * Optional in the frame, but required here because tabs choose their layout by it. `ClassTab`
   * makes it optional again through `Partial`.
   */
  portfolioType: string;
  assetComposition?: readonly ClassEntry[];
}

/**
 * Portfolio types whose ETFs are shown under asset classes and sub-classes instead of in one flat
 * list. It is a set of plain strings so that `has` accepts any `portfolioType`.
 */
const GROUPED_TYPES = new Set<string>([
  PORTFOLIO_TYPES.GLOBAL_EQUITY_100_HK,
  PORTFOLIO_TYPES.CORE_GROWTH_HK,
  PORTFOLIO_TYPES.CORE_BALANCED_HK,
  PORTFOLIO_TYPES.CORE_DEFENSIVE_HK,
]);

/** @public */
export function ClassTab({ assetComposition = [], ...frame }: Partial<TabProps>) {
  const split = useSplit();
  const texts = useTranslations().composition_screen.asset_class_table_headers;
  const renderRow = ({ color, displayText, allocation }: ClassEntry) => (
    <ShareRow share={getNumberWithPercentSign(allocation)}>
      <Capsule color={color} />
      <ZUITextView testID={testIds.ALLOCATION_TYPE} style={split.start}>
        {displayText}
      </ZUITextView>
    </ShareRow>
  );
  // This tab shows every class at once: no `listLength` is given, so the wrapper's default of 0
  // keeps its button away, and the limit is ignored in favour of `Infinity`.
  return (
    <TabWrapper {...frame}>
      {() => (
        <>
          {!frame.fromCompositionCard && <ColumnHeader title={texts.asset_class_caption} />}
          <DividedRows rows={assetComposition} limit={Infinity} renderRow={renderRow} />
          <ClassRing classes={assetComposition} strokeWidth={25} hasLabels />
        </>
      )}
    </TabWrapper>
  );
}

export function ETFsTab({
  etfSorted,
  assetComposition,
  ...frame
}: TabProps & { etfSorted: readonly EtfRow[] }) {
  // Read from `frame` rather than taken out of it, because the wrapper needs the same values for
  // its button and theme.
  const { portfolioType, scope, isThemeDark } = frame;
  // The grouped layout has a row limit and buttons of its own for the sub-classes. Leaving out
  // `listLength` here keeps the wrapper from adding a second button for the whole tab.
  if (GROUPED_TYPES.has(portfolioType)) {
    return (
      <TabWrapper {...frame}>
        {() => (
          <ETFsBasedOnAssetClass
            assetComposition={assetComposition}
            etfs={etfSorted}
            portfolioType={portfolioType}
            scope={scope}
          />
        )}
      </TabWrapper>
    );
  }
  // In the flat layout the wrapper's limit governs the list: of 8 ETFs, 5 are drawn until the
  // button raises the limit to 8. The colour legend above is not counted as a row.
  return (
    <TabWrapper {...frame} listLength={etfSorted.length}>
      {(limit) => (
        <>
          <AssetComposition assetComposition={assetComposition} portfolioType={portfolioType} />
          <SecuritiesTab
            rows={etfSorted}
            limit={limit}
            portfolioType={portfolioType}
            isThemeDark={isThemeDark}
            showClass
          />
        </>
      )}
    </TabWrapper>
  );
}

export function Top10Tab({
  top10Sorted,
  ...frame
}: TabProps & { top10Sorted: readonly CompanyEntry[] }) {
  // The count in the card's header row is the length of the whole list, not of the rows drawn so
  // far.
  return (
    <TabWrapper {...frame} listLength={top10Sorted.length}>
      {(limit) => (
        <>
          {frame.fromCompositionCard && <TabHeaderRow count={top10Sorted.length} />}
          <DividedRows
            rows={top10Sorted}
            limit={limit}
            renderRow={(row) => <HoldingRow {...row} />}
          />
        </>
      )}
    </TabWrapper>
  );
}

interface SectorTabProps extends TabProps {
  sectorsSorted: readonly SectorEntry[];
  /** All of them, where `sectorsSorted` is only the top. */
  sectors?: readonly SectorEntry[];
}

/**
 * `sectors` falls back to the sorted list, so a caller without a separate full list can leave it
 * out. It supplies the count and `listLength`, while the rows drawn come from `sectorsSorted`.
 */
export function SectorTab({
  sectorsSorted,
  sectors = sectorsSorted,
  assetComposition,
  ...frame
}: SectorTabProps) {
  const { portfolioType, fromCompositionCard } = frame;
  // The two headings exclude each other: a card gets the count, and a theme portfolio outside a
  // card gets the asset class legend. Any other portfolio outside a card starts straight with its
  // rows.
  return (
    <TabWrapper {...frame} listLength={sectors.length}>
      {(limit) => (
        <>
          {fromCompositionCard && <TabHeaderRow count={sectors.length} />}
          {!fromCompositionCard && getIsPortfolioTheme(portfolioType) && (
            <AssetComposition assetComposition={assetComposition} portfolioType={portfolioType} />
          )}
          <DividedRows
            rows={sectorsSorted}
            limit={limit}
            renderRow={(row) => <SectorRow {...row} />}
          />
        </>
      )}
    </TabWrapper>
  );
}

export function CountryTab({
  countriesSorted,
  ...frame
}: TabProps & { countriesSorted: readonly CountryEntry[] }) {
  // The rows keep the order they come in, so the entry for other countries stays wherever the
  // caller's sort has put it.
  return (
    <TabWrapper {...frame} listLength={countriesSorted.length}>
      {(limit) => (
        <>
          {frame.fromCompositionCard && <TabHeaderRow count={countriesSorted.length} />}
          <DividedRows
            rows={countriesSorted}
            limit={limit}
            renderRow={(row) => <CountryRow country={row} flagSize={15} />}
          />
        </>
      )}
    </TabWrapper>
  );
}

export function REITsTab({ reitSorted, ...frame }: TabProps & { reitSorted: readonly EtfRow[] }) {
  return <OneClassTab {...frame} rows={reitSorted} />;
}

export function BondsTab({ bondSorted, ...frame }: TabProps & { bondSorted: readonly EtfRow[] }) {
  return <OneClassTab {...frame} rows={bondSorted} />;
}

/**
 * Shared body for REITs and bonds. The rows belong to a single class, so there is neither a legend
 * nor `showClass`.
 */
function OneClassTab({ rows, ...frame }: TabProps & { rows: readonly EtfRow[] }) {
  return (
    <TabWrapper {...frame} listLength={rows.length}>
      {(limit) => <SecuritiesTab rows={rows} limit={limit} portfolioType={frame.portfolioType} />}
    </TabWrapper>
  );
}

function HoldingRow(holding: CompanyEntry) {
  const styles = useStyles();
  const split = useSplit();
  // Undefined for a symbol marked as made up, in which case the name stands alone. A holding
  // "Acme" with the symbol "ABC" reads "Acme(ABC)", but with "HIDE1" just "Acme".
  const symbol = getShownSymbol(holding);
  return (
    <ShareRow share={getHoldingShareText(holding.percentage)}>
      {holding.color ? <View style={[styles.bar, { backgroundColor: holding.color }]} /> : null}
      <ZUITextView style={split.start}>
        {symbol ? `${holding.name}(${symbol})` : holding.name}
      </ZUITextView>
    </ShareRow>
  );
}

/**
 * The bar has no height of its own and stretches to that of its row, so it also fits names that
 * wrap.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: { alignSelf: 'stretch', width: 3, marginRight: spacing.s3 },
}));
