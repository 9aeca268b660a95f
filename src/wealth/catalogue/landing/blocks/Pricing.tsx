import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing, theme } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

import { PlanHighlight } from './PlanHighlight';
import { PrivateWealth } from './PrivateWealth';
import { usePricingData } from './usePricingData';

const TIERS = ['blue', 'black', 'gold'] as const;
const TIER_COLORS = [theme.colors.BT[6], theme.colors.N[15], theme.colors.A[4]];

/** The fees of managed portfolios. */
export function Pricing({ showSubheading = true }: { showSubheading?: boolean }) {
  const { title_text } = useTranslations().landingPages.pricing;
  const { tabHeaderList, tabBodyList, highlightList } = usePricingData();
  return (
    <View style={styles.section}>
      {showSubheading && (
        <AppText role="heading" variant="body1" color="B.5" centered style={styles.heading}>
          {title_text}
        </AppText>
      )}
      <View style={styles.highlights}>
        <PlanHighlight list={highlightList} />
      </View>
      <View role="table" style={styles.table}>
        <View role="row" style={styles.header}>
          <View role="cell" style={styles.first} />
          {tabHeaderList.map((header, index) => (
            <View key={header} role="columnheader" style={styles.cell}>
              <View style={[styles.swatch, { backgroundColor: TIER_COLORS[index] }]} />
              <AppText variant="body2" type="semiBold" color="B.5">
                {header}
              </AppText>
            </View>
          ))}
        </View>
        {tabBodyList.map((row, index) => (
          <View
            key={row.title}
            role="row"
            style={[styles.row, index === tabBodyList.length - 1 && styles.lastRow]}
          >
            <AppText role="rowheader" variant="caption1" color="N.14" style={styles.first}>
              {row.title}
            </AppText>
            {TIERS.map((tier) => (
              <AppText
                key={tier}
                role="cell"
                variant="caption1"
                color="B.5"
                centered
                style={styles.cell}
              >
                {row[tier]}
              </AppText>
            ))}
          </View>
        ))}
      </View>
      <PrivateWealth />
    </View>
  );
}

const line = theme.colors.N[4];

const styles = StyleSheet.create({
  section: { paddingTop: spacing.xxl, backgroundColor: legacyColors.WHITE },
  heading: { marginHorizontal: spacing.l, marginBottom: spacing.xxl },
  highlights: { marginTop: -spacing.xxxxl },
  table: {
    marginVertical: spacing.xxxxl,
    marginHorizontal: spacing.l,
    borderBottomWidth: 1,
    borderColor: line,
  },
  header: { flexDirection: 'row', paddingBottom: spacing.xs },
  swatch: { width: 28, height: 6, marginBottom: spacing.xxs, borderRadius: radius.s },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.xs,
    borderTopWidth: 1,
    borderColor: line,
  },
  lastRow: { paddingBottom: spacing.l },
  first: { width: '32%' },
  cell: { flex: 1, alignItems: 'center' },
});
