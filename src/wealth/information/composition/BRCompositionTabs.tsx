/*
 * Draws the bodies of a composition's tabs: a legend with a ring for the asset classes, lists of
 * shares, and a column of securities. The company, sector and country tabs each choose a row
 * component and leave the heading and the cut to ListTab. Rows are drawn in the order in which
 * they arrive, so a cut list holds the largest shares only because its caller sorted it first. No
 * state is kept here; the one action is the press that opens an ETF's details.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { getNumberWithPercentSign } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useSplit } from '@/ui/surfaces/useSplit';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import type { EtfRow } from '@/wealth/catalogue/store/compositionSelectors';
import { getEtfDescription } from '@/wealth/catalogue/store/etfDetails';

import { BaseEtfCard } from './BaseEtfCard';
import { ClassRing } from './ClassRing';
import {
  type ClassEntry,
  type CompanyEntry,
  type CountryEntry,
  FIRST_ROWS,
  getHoldingShareText,
  getShareText,
  getShownSymbol,
  type SectorEntry,
} from './compositionLists';
import { CompositionRow } from './CompositionRow';
import { CountryRow, DividedRows, SectorRow, ShareRow } from './ShareRows';

// The bodies of a composition's tabs. Their lists come sorted.

const testIds = addPackage({ ALLOCATION_TYPE: 'allocation_type' });

/**
 * A missing or empty title drops the whole heading, which in ListTab includes the label of the
 * share column.
 */
interface TabProps {
  title?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

interface ListTabProps extends TabProps {
  /** Otherwise the first five rows. */
  showAll?: boolean;
}

interface ClassTabProps extends TabProps {
  assetComposition: readonly ClassEntry[];
  /** Of the legend. */
  contentStyle?: StyleProp<ViewStyle>;
}

/**
 * Entries are keyed by their class, so a class may occur only once in the list. Each legend item
 * is accessible as a whole, which lets a screen reader read the name and share together. An empty
 * list leaves the legend empty, but the ring is still rendered.
 */
export function ClassTab({ assetComposition, title, containerStyle, contentStyle }: ClassTabProps) {
  const styles = useStyles();
  // Shared by the name and the share of an entry, so both carry the same test id: a query for it
  // finds two texts for each class.
  const label = { upperCase: true, testID: testIds.ALLOCATION_TYPE };
  return (
    <View style={containerStyle}>
      {title ? (
        <ZUITextView role="heading" variant="Label3-Wide" upperCase style={styles.title}>
          {title}
        </ZUITextView>
      ) : null}
      <View style={[styles.legend, contentStyle]}>
        {assetComposition.map((entry) => (
          <View key={entry.class} accessible style={styles.legendItem}>
            <View style={[styles.dot, { backgroundColor: entry.color }]} />
            <View style={styles.legendTexts}>
              <ZUITextView {...label} variant="Label4-Wide" color="B03">
                {entry.displayText}
              </ZUITextView>
              <ZUITextView {...label} variant="Sub3-Semi">
                {getNumberWithPercentSign(entry.allocation)}
              </ZUITextView>
            </View>
          </View>
        ))}
      </View>
      <ClassRing classes={assetComposition} strokeWidth={40} />
    </View>
  );
}

/**
 * The rest props hold title, showAll and containerStyle. They are spread before rows and
 * renderRow, so they can't replace either. Each entry is spread into CompanyRow, which reads only
 * the fields it needs.
 */
export function CompanyTab({
  top10Sorted,
  ...tab
}: ListTabProps & { top10Sorted: readonly CompanyEntry[] }) {
  return <ListTab {...tab} rows={top10Sorted} renderRow={(row) => <CompanyRow {...row} />} />;
}

/**
 * The short list keeps the colour of each row, while the full list gives all rows the same B07.
 * The color prop has to follow the spread, or the row's own colour would win.
 */
export function SectorTab({
  sectorsSorted,
  ...tab
}: ListTabProps & { sectorsSorted: readonly SectorEntry[] }) {
  const { colors } = useTheme();
  return (
    <ListTab
      {...tab}
      rows={sectorsSorted}
      renderRow={(row) => <SectorRow {...row} color={tab.showAll ? colors.B07 : row.color} />}
    />
  );
}

export function CountryTab({
  countriesSorted,
  ...tab
}: ListTabProps & { countriesSorted: readonly CountryEntry[] }) {
  return (
    <ListTab
      {...tab}
      rows={countriesSorted}
      renderRow={(row) => <CountryRow country={row} flagSize={16} />}
    />
  );
}

/**
 * The type settles the look of the whole column, since the same test applies to each security.
 */
interface SecuritiesTabProps {
  securities: readonly EtfRow[];
  portfolioType: string;
}

/**
 * A theme gets cards with returns, traits and an arrow to the details; other portfolios get plain
 * rows that lead nowhere. Either way the symbol is the key, so it must be unique within the list.
 */
export function SecuritiesTab({ securities, portfolioType }: SecuritiesTabProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  // The whole row travels in the route params, not just its symbol. The flag for the add and
  // remove button is false, because from here the ETF is only looked at.
  const openDetails = (etf: EtfRow) =>
    navigate(Routes.ETF_DETAILS, {
      portfolioType,
      etf,
      showAddRemoveEtfCta: false,
      previousScreen: Routes.COMPOSITION_PAGE,
    });
  // CompositionRow has its own names for some fields, so they are set after the spread: assetKey
  // becomes category, symbol becomes ticker and allocation becomes weightage. The displayName and
  // displayText come through the spread unchanged.
  return (
    <View style={styles.securities}>
      {securities.map((etf) =>
        getIsPortfolioTheme(portfolioType) ? (
          <BaseEtfCard
            key={etf.symbol}
            etf={etf}
            portfolioType={portfolioType}
            onViewMore={() => openDetails(etf)}
            rigtActionComponent={
              <ZUITextView variant="Sub2-Semi">{getShareText(etf.allocation)}</ZUITextView>
            }
          />
        ) : (
          <CompositionRow
            key={etf.symbol}
            style={styles.security}
            composition={{
              ...etf,
              category: etf.assetKey,
              description: getEtfDescription(etf),
              ticker: etf.symbol,
              weightage: etf.allocation,
            }}
          />
        ),
      )}
    </View>
  );
}

/**
 * Row is generic so that renderRow must fit the rows it is given; both pass through to DividedRows
 * untouched. The limit is either FIRST_ROWS or Infinity: of eight rows the limit lets five
 * through, or all eight with showAll.
 */
function ListTab<Row>({
  title,
  showAll = false,
  containerStyle,
  ...list
}: ListTabProps & { rows: readonly Row[]; renderRow: (row: Row) => ReactNode }) {
  const styles = useStyles();
  const { allocation_text } = useTranslations().select_portfolio_new;
  return (
    <View style={containerStyle}>
      {title ? (
        <View style={styles.header}>
          <ZUITextView role="heading" variant="Label4-Wide" upperCase>
            {title}
          </ZUITextView>
          <ZUITextView variant="Label4-Wide" upperCase>
            {allocation_text}
          </ZUITextView>
        </View>
      ) : null}
      <DividedRows {...list} limit={showAll ? Infinity : FIRST_ROWS} />
    </View>
  );
}

/**
 * With the shown symbol ACM the text is "Acme (ACM)"; without one it is just "Acme", with no empty
 * brackets. The share is written by getHoldingShareText, not by the getShareText that securities
 * use.
 */
function CompanyRow(company: CompanyEntry) {
  const styles = useStyles();
  const split = useSplit();
  const symbol = getShownSymbol(company);
  return (
    <ShareRow share={getHoldingShareText(company.percentage)}>
      <ZUITextView style={[split.start, styles.company]}>
        {symbol ? `${company.name} (${symbol})` : company.name}
      </ZUITextView>
    </ShareRow>
  );
}

/**
 * Three legend items of 33.33% make 99.99%, so they fit on one line; a column gap would push the
 * third to the next. The header's negative margins match the s3 padding of the list card in
 * CompositionContainer, so the two must change together. The security style clears the margins
 * that CompositionRow sets, because the column already has a gap.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  title: { marginBottom: spacing.s4 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.s3 },
  legendItem: { flexDirection: 'row', minWidth: '33.33%', gap: spacing.s2 },
  legendTexts: { flexShrink: 1 },
  dot: { width: 8, height: 8, marginTop: spacing.s1, borderRadius: radius.max },
  // Reaches over the padding of the card around it.
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: spacing.s4,
    marginHorizontal: -spacing.s3,
    marginTop: -spacing.s3,
    marginBottom: spacing.s4,
    padding: spacing.s4,
    backgroundColor: colors.B06,
  },
  company: { marginRight: spacing.s6 },
  securities: { gap: spacing.s3, marginTop: spacing.s4 },
  security: { marginHorizontal: 0, marginTop: 0 },
}));
