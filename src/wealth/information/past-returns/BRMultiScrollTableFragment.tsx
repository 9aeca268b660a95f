import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PastReturn } from '@/wealth/catalogue/store/records';
import { InfoCard } from '@/wealth/information/InfoCard';

import { formatReturn } from './formatReturn';
import { type FundRow, getClassColor } from './fundRows';

export const BRMultiScrollTableFragmentTestIDs = addPackage({ DATA_ROW: 'dataRow' });

interface BRMultiScrollTableFragmentProps {
  pastPerformance: readonly FundRow[];
  /** First that of the names. */
  header: readonly string[];
  /** The whole portfolio's, one for each column. */
  annualizedReturn: readonly PastReturn[];
}

/** The portfolio and each of its funds over all periods. It is wider than a phone, and scrolls sideways as one. */
export function BRMultiScrollTableFragment({
  pastPerformance,
  header,
  annualizedReturn,
}: BRMultiScrollTableFragmentProps) {
  const styles = useStyles();
  const { total_text } = useTranslations().transaction_details_screen;
  const rows: FundRow[] = [[{ displayName: total_text }, ...annualizedReturn], ...pastPerformance];
  return (
    <InfoCard style={styles.card}>
      <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
        <View role="table">
          <View role="row" style={[styles.row, styles.header]}>
            {header.map((title, index) => (
              <View key={title} role="columnheader" style={index > 0 ? styles.value : styles.name}>
                <ZUITextView upperCase variant="Label4-Wide" color="B02">
                  {title.replace('Last ', '')}
                </ZUITextView>
              </View>
            ))}
          </View>
          {rows.map(([fund, ...cells], index) => (
            <View
              key={fund.symbol ?? ''}
              role="row"
              testID={BRMultiScrollTableFragmentTestIDs.DATA_ROW}
              style={[styles.row, index > 0 && styles.line]}
            >
              <View role="rowheader" style={styles.name}>
                <ZUITextView variant="Body2-Reg">{fund.displayName}</ZUITextView>
                {Boolean(fund.symbol) && (
                  <ZUITextView variant="Label4-Wide" color="B03">
                    <ZUITextView
                      upperCase
                      variant="Label4-Wide"
                      color={getClassColor(fund.assetKey)}
                    >
                      {fund.displayText ?? fund.assetKey}
                    </ZUITextView>
                    {` • ${fund.symbol?.toUpperCase()}`}
                  </ZUITextView>
                )}
              </View>
              {cells.map((cell, column) => (
                <View key={column} role="cell" style={styles.value}>
                  <ZUITextView
                    variant={index > 0 ? 'Body2-Reg' : 'Sub3-Semi'}
                    style={styles.figure}
                  >
                    {cell && formatReturn(cell.returns)}
                  </ZUITextView>
                </View>
              ))}
            </View>
          ))}
        </View>
      </ScrollView>
    </InfoCard>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  card: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s3 },
  header: { backgroundColor: colors.B06 },
  line: { borderTopWidth: 1, borderTopColor: colors.B06 },
  name: { width: 200, gap: spacing.s1, paddingLeft: spacing.s4 },
  value: { width: 90, alignItems: 'center' },
  figure: fonts.figures,
}));
