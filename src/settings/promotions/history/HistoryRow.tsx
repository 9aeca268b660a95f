/*
 * Draws one reward of a code in two columns: the code and reward type, then the status with an
 * information button above the date. Fonts and most colours come from the historyLooks entry
 * passed in, while the status colour comes from a table here. Pressing the button hands the row
 * back unchanged to the list, which puts the status into words and opens the explanation.
 */
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { useLocale, useTranslations } from '@/localisation/context';
import { COMMON_FULL_DATE_FORMAT, getBrokerageDateString } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles } from '@/ui/theme/useTheme';

import type { HistoryLook } from './historyLooks';
import { describeStatus, type PromoHistoryRow, type StatusDescriptions } from './historyRows';
import { StatusText } from './StatusText';

/**
 * Keyed by the status code, not by the text on screen. A status without an entry, such as
 * UNDER_REVIEW, is drawn in 'Y.4'.
 */
const statusColors: Partial<Record<string, string>> = {
  EXPIRED: 'O.8',
  INELIGIBLE: 'O.8',
  ACTIVE: 'G.4',
  CREDITED: 'G.4',
};

interface HistoryRowProps {
  data?: PromoHistoryRow;
  openTooltip: (data: PromoHistoryRow) => void;
  themeConf: HistoryLook;
  promoStatusDescription: StatusDescriptions;
}

export function HistoryRow({
  data,
  openTooltip,
  themeConf,
  promoStatusDescription,
}: HistoryRowProps) {
  const styles = useStyles();
  const { explain_label } = useTranslations().referral_history_screen;
  const { appCountry } = useLocale();
  // Must stay below the hooks, which have to run in the same order on every render.
  if (!data) return null;
  // A status without a description gives an empty displayText, for which StatusText draws nothing.
  // The information button remains.
  const { displayText } = describeStatus(promoStatusDescription, data.status);
  return (
    <View style={styles.row}>
      <View style={styles.code}>
        <AppText variant={themeConf.codeVariant} color={themeConf.codeColor}>
          {data.header}
        </AppText>
        <AppText variant="caption1" color={themeConf.detailColor}>
          {data.rewardType}
        </AppText>
      </View>
      <View style={styles.state}>
        <View style={styles.status}>
          <StatusText color={getColor(statusColors[data.status] ?? 'Y.4')}>
            {displayText}
          </StatusText>
          <ZUIIconButton
            icon={Information}
            size={14}
            hitSlop={12}
            iconColor={getColor(themeConf.detailColor)}
            aria-label={interpolate(explain_label, { code: data.header })}
            onPress={() => openTooltip(data)}
          />
        </View>
        <AppText variant="caption1" color={themeConf.detailColor}>
          {getBrokerageDateString(data.createdAt, appCountry, COMMON_FULL_DATE_FORMAT)}
        </AppText>
      </View>
    </View>
  );
}

/**
 * Both columns start from the same basis and may grow or shrink. With flexWrap the second drops
 * below the first when the two don't fit side by side.
 */
const useStyles = makeStyles(({ growLength, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s4, padding: spacing.s4 },
  code: { flexGrow: 1, flexShrink: 1, flexBasis: growLength(96), gap: spacing.s1 },
  state: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: growLength(96),
    alignItems: 'flex-end',
    gap: spacing.s1,
  },
  status: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
}));
