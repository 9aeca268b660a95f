/*
 * Draws a two-column table of guaranteed rates and their terms. The hook loads the terms and
 * reports failure; a failed load replaces the whole table, captions included, with a compact
 * notice whose retry button calls the hook again. Otherwise a header row is followed by one
 * ReturnRow for each term, in the hook's order.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { Divider } from '@/ui/surfaces/Divider';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';
import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';
import { useGuaranteedTerms } from '@/wealth/information/popup/cards/shared/returnRows';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';

import { CARD_THEMES, cardStyles } from './cardThemes';

/** The terms on offer, each with the rate that it locks in. */
export function GuaranteedReturns({ portfolioType, theme = 'light' }: PopupCardProps) {
  const texts = useTranslations().portfolio_data_screen.fd_returns;
  const { description } = CARD_THEMES[theme];
  // The card keeps no loading state of its own: until there are terms to map, only the two
  // captions show.
  const { terms, hasFailed, retry } = useGuaranteedTerms(portfolioType);
  if (hasFailed) return <LoadFailed compact onRetry={retry} />;
  // The label is both the term shown and the React key, so labels must differ within a portfolio.
  // The rate is plain joining: a value of 3.5 is followed directly by the translated suffix, and
  // any space between them has to come from that suffix.
  return (
    <View style={cardStyles.list}>
      <View style={styles.header}>
        <AppText variant="caption1" color={description} style={styles.half}>
          {texts.rate_caption}
        </AppText>
        <AppText variant="caption1" color={description}>
          {texts.term_caption}
        </AppText>
      </View>
      {terms.map(({ value, label }) => (
        <ReturnRow
          key={label}
          rate={`${value}${texts.pa_percent_text}`}
          term={label}
          screenTheme={theme}
        />
      ))}
    </View>
  );
}

/**
 * One line of the table with a divider below it, the last line included. It returns a fragment, so
 * row and divider are laid out as direct children of the list.
 */
function ReturnRow({
  rate,
  term,
  screenTheme,
}: {
  rate: string;
  term: string;
  screenTheme: PopupTheme;
}) {
  const look = CARD_THEMES[screenTheme];
  return (
    <>
      <View style={styles.row}>
        <AppText variant="headline4" color={look.value} style={styles.half}>
          {rate}
        </AppText>
        <AppText variant="body2" color={look.label}>
          {term}
        </AppText>
      </View>
      <Divider color={look.divider} />
    </>
  );
}

/**
 * The header's first caption and each rate share the half width, which makes the second column
 * start at the same place in all rows. Changing it for one alone would break the alignment.
 */
const styles = {
  header: { flexDirection: 'row', marginTop: spacing.s },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.xs },
  half: { width: '50%' },
} as const;
