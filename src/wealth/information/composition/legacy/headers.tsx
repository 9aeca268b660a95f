/*
 * Supplies the pieces that stand above the rows of a composition tab: a two-column heading, a
 * variant of it with a count, and a legend of asset class colours. The heading is the shared base:
 * `TabHeaderRow` fills its title with the count, and `AssetComposition` adds it below the legend
 * for theme portfolios. `Capsule` is the colour mark, used in the legend and in the asset class
 * rows.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getIsPortfolioTheme } from '@/utils/portfolios';
import type { ClassEntry } from '@/wealth/information/composition/compositionLists';

export const testIds = addPackage({
  ALLOCATION_TYPE: 'allocation_type',
  ALLOCATION_TYPE_ETF: 'allocation_type_etf',
});

/** Names the two columns of the rows below it. */
export function ColumnHeader({ title }: { title: string }) {
  const styles = useStyles();
  const texts = useTranslations().composition_screen.asset_class_table_headers;
  // The second caption is the same for each caller, since the right-hand column holds percentages
  // throughout; only the title varies.
  return (
    <>
      <View style={styles.columns}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {title}
        </ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.percentage_composition_caption}
        </ZUITextView>
      </View>
      <ZUIDivider style={styles.divider} />
    </>
  );
}

export function TabHeaderRow({ count }: { count: number }) {
  const { top_caption } = useTranslations().composition_screen.tabs;
  // With 10 rows the count 10 is put into the caption. For one row or none the title is empty, but
  // its text element remains, so `space-between` still holds the percentage caption at the right
  // edge.
  return <ColumnHeader title={count > 1 ? interpolate(top_caption, { count }) : ''} />;
}

export function Capsule({ color, isRound }: { color?: string; isRound?: boolean }) {
  const styles = useStyles();
  // Later styles win: `round` cuts the width from 16 to 8, equal to the height, which turns the
  // pill into a dot. Without a `color` the mark stays unfilled but keeps its space.
  return <View style={[styles.capsule, isRound && styles.round, { backgroundColor: color }]} />;
}

interface AssetCompositionProps {
  assetComposition?: readonly ClassEntry[];
  portfolioType?: string;
}

/** Which colour stands for which asset class. */
export function AssetComposition({ assetComposition, portfolioType }: AssetCompositionProps) {
  const styles = useStyles();
  const { etf_text } = useTranslations().landingPages.theme.composition_tab_section;
  // Theme portfolios get dots instead of pills, and a column heading that leads over to the ETF
  // rows.
  const isTheme = getIsPortfolioTheme(portfolioType);
  // A missing `assetComposition` draws an empty legend, whose bottom margin remains.
  return (
    <>
      <View style={styles.legend}>
        {assetComposition?.map((entry) => (
          <View key={entry.class} style={styles.entry}>
            <Capsule color={entry.color} isRound={isTheme} />
            <ZUITextView variant="Caption1-Reg" testID={testIds.ALLOCATION_TYPE_ETF}>
              {entry.displayText}
            </ZUITextView>
          </View>
        ))}
      </View>
      {isTheme && <ColumnHeader title={etf_text} />}
    </>
  );
}

/**
 * `capsule` carries its own right margin, so a label beside it needs none. The legend wraps, with
 * separate gaps between entries and between lines.
 */
const useStyles = makeStyles(({ radius, spacing }) => ({
  columns: { flexDirection: 'row', justifyContent: 'space-between' },
  divider: { marginVertical: spacing.s3 },
  legend: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: spacing.s4,
    rowGap: spacing.s2,
    marginBottom: spacing.s4,
  },
  entry: { flexDirection: 'row', alignItems: 'center' },
  capsule: { width: 16, height: 8, marginRight: spacing.s2, borderRadius: radius.max },
  round: { width: 8 },
}));
