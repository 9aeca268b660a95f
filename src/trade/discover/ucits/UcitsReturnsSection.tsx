import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import {
  ucitsCalculatorTestIDs,
  ucitsReturnsSectionTestIDs as ids,
} from '@/trade/security/testIds';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { TaxComparison } from './calcutateValues';
import { UcitsAssetsDropdown, type UcitsAssetsDropdownProps } from './UcitsAssetsDropdown';

/** The chosen fund beside an American one with the same dividends. */
export function UcitsReturnsSection({
  values,
  ...dropdown
}: UcitsAssetsDropdownProps & { values: TaxComparison }) {
  const styles = useStyles();
  const isLarge = useLargeText();
  const row = [styles.row, isLarge && styles.wraps];
  const label = isLarge ? styles.line : styles.label;
  const figure = [styles.figure, isLarge && styles.half];
  const texts = useActTranslations().ucits_screen.calculator;
  const rows = [
    {
      label: texts.dividends_label,
      testID: ids.DIVIDENDS_LABEL,
      figures: [values.dividends, values.dividends],
    },
    {
      label: texts.tax_paid_label,
      testID: ids.TAX_PAID_LABEL,
      figures: [values.ucitsTax, values.usTax],
    },
  ];
  return (
    <View testID={ucitsCalculatorTestIDs.RETURNS_SECTION}>
      <View role="table" aria-label={texts.title} testID={ids.CONTAINER} style={styles.table}>
        <View role="row" style={row}>
          <View role="cell" style={label}>
            <UcitsAssetsDropdown {...dropdown} testID={ids.DROPDOWN} />
          </View>
          {[texts.ucits_etf_text, texts.us_etf_text].map((name) => (
            <ZUITextView
              key={name}
              role="columnheader"
              variant="Caption1-Semi"
              color="B03"
              numberOfLines={1}
              adjustsFontSizeToFit
              testID={ids.EXCHANGE_TEXT}
              style={figure}
            >
              {name}
            </ZUITextView>
          ))}
        </View>
        {rows.map(({ label: name, testID, figures }) => (
          <View key={testID} role="row" style={row}>
            <ZUITextView
              role="rowheader"
              variant="Caption1-Reg"
              color="B03"
              numberOfLines={1}
              adjustsFontSizeToFit
              testID={testID}
              style={label}
            >
              {name}
            </ZUITextView>
            {figures.map((amount, column) => (
              <ZUITextView
                key={column}
                role="cell"
                variant="Caption1-Semi"
                numberOfLines={1}
                adjustsFontSizeToFit
                style={figure}
              >
                {amount}
              </ZUITextView>
            ))}
          </View>
        ))}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ fonts, spacing }) => ({
  table: { gap: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center' },
  wraps: { flexWrap: 'wrap' },
  label: { width: '32%' },
  /** Large text leaves the figures a line of their own. */
  line: { width: '100%' },
  half: { width: '50%', paddingLeft: spacing.s2 },
  figure: { ...fonts.figures, width: '34%', textAlign: 'right' },
}));
