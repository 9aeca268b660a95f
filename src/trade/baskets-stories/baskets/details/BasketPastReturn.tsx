/*
 * Shows what a basket returned over one, three or five years, with a segment control to choose the
 * period. The figures come from useBundleStats, and the selected index is the only state. A period
 * without a figure gets a text that says so in place of the movement. The dividend yield stands
 * below and doesn't depend on the period.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { toMovement } from '@/trade/baskets-stories/baskets/Returns';
import { useBundleStats } from '@/trade/baskets-stories/store/bundleStats';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIMovement } from '@/ui/surfaces/ZUIMovement';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketSection } from './BasketSection';
import { testIds as pageTestIds } from './testIds';
import { TextWithValues } from './TextWithValues';

const testIDs = addPackage({
  CONTAINER: 'CONTAINER',
  NIL_TEXT_VIEW: 'NIL_TEXT_VIEW',
  RETURNS_TEXT: 'RETURNS_TEXT',
  FILTER_BUTTON: 'FILTER_BUTTON',
});

/** In years */
export const BasketReturnPeriod = { ONE_YEAR: 1, THREE_YEARS: 3, FIVE_YEARS: 5 } as const;
/**
 * The order matters: it sets the order of the segments, and the search for the longest period
 * relies on it rising. Object.values keeps the order in which the keys were written, giving 1, 3,
 * 5.
 */
const PERIODS = Object.values(BasketReturnPeriod);

/** What a basket would have brought. It starts on the longest period, as the basket's card does. */
export function BasketPastReturn({ basket }: { basket: Parameters<typeof useBundleStats>[0] }) {
  const styles = useStyles();
  const { past_returns: texts, dividend_yield_text } =
    useActTranslations().smart_basket_details_screen;
  const { returns, dividendYield } = useBundleStats(basket);
  // Compares strictly, so investmentPeriodInYears has to be a number. A period that isn't in the
  // list gives undefined, which serves below as "no figure".
  const returnOf = (years?: number) => returns.find((one) => one.investmentPeriodInYears === years);
  // With returns for 1 and 3 years, the last match in 1, 3, 5 is index 1, so three years is
  // selected. With no returns the search gives -1, which is raised to 0 so that a segment is still
  // selected. useState takes this value on the first render only; from then on the customer's
  // choice stands.
  const [index, setIndex] = useState(Math.max(0, PERIODS.findLastIndex(returnOf)));
  const shown = returnOf(PERIODS[index]);
  // The yield is tested against undefined and not for truthiness, so a yield of 0 is still shown.
  return (
    <BasketSection title={texts.title} testID={testIDs.CONTAINER}>
      <SegmentControl
        segments={PERIODS.map((years) => ({
          key: String(years),
          label: interpolate(texts.period_text, { years }),
        }))}
        selectedTabIndexFromProps={index}
        onSelect={setIndex}
        testID={testIDs.FILTER_BUTTON}
      />
      <View style={styles.figures}>
        <Announced onlyChanges>
          <View style={styles.row}>
            {shown && (
              <ZUIMovement
                {...toMovement(Number(shown.value))}
                textVariant="Price3-Reg"
                testID={testIDs.RETURNS_TEXT}
              />
            )}
            <TextView
              variant="Body-Regular-Sm"
              color="materialOnSurfaceVariant"
              testID={shown ? undefined : testIDs.NIL_TEXT_VIEW}
            >
              {shown ? texts.caption : texts.nil_text}
            </TextView>
          </View>
        </Announced>
        {dividendYield !== undefined && (
          <TextWithValues
            template={dividend_yield_text}
            values={{ percentage: dividendYield }}
            testID={pageTestIds.DIVIDEND_YIELD_TEXT}
          />
        )}
      </View>
    </BasketSection>
  );
}

/**
 * The minimum height holds the row at 32 or more even when only the small text is in it, so what
 * lies below moves less as the period changes.
 */
const useStyles = makeStyles(({ spacing }) => ({
  figures: { gap: spacing.s1 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: spacing.s2,
    minHeight: 32,
  },
}));
