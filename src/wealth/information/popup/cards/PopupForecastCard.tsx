/*
 * Lays out one result of `useForecast` as a headline amount, a table of details and fine print,
 * inside a container that takes the press for the whole card.
 */
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { PopupDataContainer } from '@/wealth/information/popup/shared/PopupDataContainer';
import { Table } from '@/wealth/information/popup/shared/Table';

import { CaptionedAmount } from './CaptionedAmount';
import { useForecast } from './shared/useForecast';

/** What deposits are likely to grow to, and how far off that may be. */
export function PopupForecastCard(card: PopupCardProps) {
  const styles = useStyles();
  const texts = useTranslations().select_portfolio_new;
  const forecast = useForecast(card);
  // The hooks above run on every render, so this return has to stay below them.
  if (!forecast) return null;
  // Everything except `rows` and `disclaimer` is spread into `CaptionedAmount` as props, so a
  // field added to the forecast ends up there unless it is taken out here too.
  const { rows, disclaimer, ...likely } = forecast;
  return (
    <PopupDataContainer onPress={card.onPress}>
      <View style={styles.card}>
        <CaptionedAmount {...likely} isResult />
        <Table
          headerLeftLabel={texts.details_text}
          headerRightLabel={texts.values_text}
          data={rows}
        />
        <ZUITextView variant="Caption1-Reg" color="B03">
          {disclaimer}
        </ZUITextView>
      </View>
    </PopupDataContainer>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  card: { gap: spacing.s3 },
}));
