/*
 * Presents the figures of the mix: two cards for return and risk, then an accordion with the
 * historical returns and the top countries. Most of it comes from `data`, but the risk level is
 * read from the user's financial assessment in the store. When the figures are outdated they stay
 * on the page and are dimmed as a whole.
 */
import { StyleSheet, View } from 'react-native';

import { CountryFlag } from '@/forms-charts/icons/CountryFlag';
import { get2PlaceDecimalNumberAsString } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getFinancialAssessmentData } from '@/store/user/onboardingSelectors';
import { spacing } from '@/ui/theme/tokens';
import type { RecommenderData } from '@/wealth/catalogue/store/basketSelectors';
import type { Look } from '@/wealth/create/recommender/look';
import { RISK_LEVELS } from '@/wealth/create/recommender/quiz/riskLevels';
import { RecText } from '@/wealth/create/recommender/RecText';

import { HistoricalReturns } from './HistoricalReturns';
import { ResultAccordian } from './ResultAccordian';
import { ResultCard } from './ResultCard';

interface ResultFiguresProps {
  data: RecommenderData;
  /** They are those of other shares than the basket has now. */
  isOutdated: boolean;
  componentTheme?: Look;
}

/** What the server has worked out about the mix. */
export function ResultFigures({ data, isOutdated, componentTheme }: ResultFiguresProps) {
  const { recommender_result: texts, recommender_quiz } = useTranslations();
  // The assessment may be missing, and then `risk` is undefined and the card shows '-'.
  const risk = useAppSelector(getFinancialAssessmentData)?.riskPreference;
  // Translates by position: the index of the risk in `RISK_LEVELS` selects the text, so the
  // translated levels must keep the same order. A risk not in the list gives -1, which finds no
  // entry and also ends in '-'.
  const level = risk && recommender_quiz.risk_preference.levels[RISK_LEVELS.indexOf(risk)];
  // The spread brings title, description and tooltip from the translations. The titles serve as
  // React keys below, so the two must differ.
  const cards = [
    { ...texts.returns_card, value: `${get2PlaceDecimalNumberAsString(data.returns)}%` },
    { ...texts.risk_card, value: level?.name ?? '-' },
  ];
  const sections = [
    {
      title: texts.historical_returns.title,
      content: <HistoricalReturns data={data} componentTheme={componentTheme} />,
    },
    { title: texts.countries_title, content: <Countries rows={data.topFiveCountriesData} /> },
  ];
  return (
    <View style={[styles.list, isOutdated && styles.outdated]}>
      <View style={styles.cards}>
        {cards.map(({ title, value, description, tooltip }) => (
          <ResultCard
            key={title}
            title={title}
            value={value}
            desc={description}
            tooltipHeader={title}
            tooltipDesc={tooltip}
            componentTheme={componentTheme}
          />
        ))}
      </View>
      <ResultAccordian data={sections} componentTheme={componentTheme} />
    </View>
  );
}

/**
 * Needs no look of its own, as it is drawn inside the accordion's panel. The country code is the
 * key, so each may occur only once.
 */
function Countries({ rows }: { rows: RecommenderData['topFiveCountriesData'] }) {
  return (
    <View role="list" style={styles.list}>
      {rows.map(({ code, countryName }) => (
        <View key={code} role="listitem" style={styles.country}>
          <CountryFlag code={code} />
          <RecText variant="body2">{countryName}</RecText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: spacing.s3 },
  outdated: { opacity: 0.7 },
  cards: { flexDirection: 'row', gap: spacing.s3 },
  country: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
});
