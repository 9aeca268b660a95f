/*
 * Shows the date and the two risk figures of one rebalance, with a button that opens its
 * compositions. Whether the row is open is its own state, while the holdings and the loading flag
 * come from a hook given the portfolio and the raw date. Opening the row asks the hook to load,
 * and whatever part has arrived is drawn, so before and after can appear independently.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useTranslations } from '@/localisation/context';
import { rawDateToRequiredDateWith } from '@/services/rawDates';
import type { Portfolio } from '@/store/portfolio/records';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { Spinner } from '@/ui/surfaces/Spinner';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { RebalancingRowTestIds as testIds } from '@/wealth/dashboard/portfolio-details/explanations/testIds';
import { SectionRow } from '@/wealth/dashboard/shared/SectionCard';

import { useRebalanceCompositions } from './useRebalanceCompositions';

interface RebalancingRowProps {
  portfolioId: number;
  /**
   * The type of one entry in the portfolio's history, so it follows the store's record when that
   * changes.
   */
  rebalancingHistoryData: NonNullable<Portfolio['rebalanceHistory']>[number];
}

/**
 * 19.2 gives "19.2%" and 0 gives "0%". Number.isFinite converts nothing, so a null, undefined or
 * NaN from the backend gives a dash.
 */
const riskText = (risk: number) => (Number.isFinite(risk) ? `${risk}%` : '-');

/** One rebalance, which opens to the compositions before and after it. */
export function RebalancingRow({ portfolioId, rebalancingHistoryData }: RebalancingRowProps) {
  const { date, preRebalanceDR, selectedDR } = rebalancingHistoryData;
  const texts = useTranslations().rebalancingHistory;
  const { colors } = useTheme();
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  // The hook gets the date as it came; the formatted one below is for reading alone.
  const { preRebalanceComp, postRebalanceComp, isLoading, getPreAndPostData } =
    useRebalanceCompositions(portfolioId, date);
  const shownDate = rawDateToRequiredDateWith(date);
  // The order here is the order on screen. The test id in each entry also serves as its key, so
  // the ids must differ.
  const compositions = [
    [texts.pre_rebalance_composition_text, preRebalanceComp, testIds.PRE_REBALANCE_COMPOSITION],
    [texts.post_rebalance_composition_text, postRebalanceComp, testIds.POST_REBALANCE_COMPOSITION],
  ] as const;
  // Both lines use the value from this render, so setting the state first doesn't affect the
  // check. Closing loads nothing. Each opening asks again, which gives a day that failed another
  // chance, while days already held aren't fetched a second time.
  const toggle = () => {
    setExpanded(!isExpanded);
    if (!isExpanded) getPreAndPostData();
  };

  // The date is part of the button's label, since the visible text is the same in each row and a
  // screen reader couldn't tell them apart. In the open part a composition without holdings is
  // skipped, so offline the view stays empty. Holdings are keyed by name, which must be unique
  // within a composition, and rounded to one decimal: 12.34 is shown as "12.3%".
  return (
    <View testID={testIds.CONTAINER} style={styles.row}>
      <ZUITextView role="heading" variant="Sub2-Semi" testID={testIds.REBALANCE_DATE}>
        {shownDate}
      </ZUITextView>
      <SectionRow
        label={texts.pre_rebalance_text}
        value={riskText(preRebalanceDR)}
        labelTestID={testIds.PRE_REBALANCE_TEXT}
        valueTestID={testIds.PRE_REBALANCE_VALUE}
      />
      <SectionRow
        label={texts.selected_dr}
        value={riskText(selectedDR)}
        valueTestID={testIds.SELECTED_RISK_VALUE}
      />
      <AnimatedRipple
        role="button"
        aria-label={`${texts.view_composition_text}, ${shownDate}`}
        aria-expanded={isExpanded}
        aria-busy={isLoading}
        onPress={toggle}
        style={styles.toggle}
        testID={testIds.VIEW_COMPOSITION_BUTTON}
      >
        <ZUITextView variant="Sub3-Semi" color="B07">
          {texts.view_composition_text}
        </ZUITextView>
        <ZUIIcon
          source={isExpanded ? CaretUp : CaretDown}
          size={14}
          color="B07"
          testID={testIds.COMPOSITION_ARROW}
        />
      </AnimatedRipple>
      {isExpanded && (
        <View testID={testIds.COMPOSITION_VIEW} style={styles.compositions}>
          {isLoading && <Spinner color={colors.B07} size={24} testID={testIds.LOADER} />}
          {compositions.map(
            ([title, holdings, testID]) =>
              holdings && (
                <View key={testID} testID={testID} style={styles.composition}>
                  <ZUITextView variant="Label3-Wide" upperCase>
                    {title}
                  </ZUITextView>
                  {holdings.map(({ displayName, percentage }) => (
                    <SectionRow
                      key={displayName}
                      label={displayName}
                      value={`${percentage.toFixed(1)}%`}
                    />
                  ))}
                </View>
              ),
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The open part centres its children for the spinner's sake, and each composition stretches itself
 * to get the full width back.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  row: { gap: spacing.s2, padding: spacing.s4 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 44 },
  compositions: { alignItems: 'center', gap: spacing.s3 },
  composition: {
    alignSelf: 'stretch',
    gap: spacing.s3,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
  },
}));
