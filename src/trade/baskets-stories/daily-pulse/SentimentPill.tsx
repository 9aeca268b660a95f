import { View } from 'react-native';

import { DailyPulseSentimentEnum as Sentiment } from '@/constants/trade';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as happy } from '@/forms-charts/icons/phosphor/smiley';
import { regular as calm } from '@/forms-charts/icons/phosphor/smiley-meh';
import { regular as sad } from '@/forms-charts/icons/phosphor/smiley-sad';
import { useTranslations } from '@/localisation/context';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

const looks = {
  [Sentiment.POSITIVE]: { color: 'GR02', icon: createIcon(happy, phosphor) },
  [Sentiment.NEGATIVE]: { color: 'R02', icon: createIcon(sad, phosphor) },
  [Sentiment.NEUTRAL]: { color: 'B03', icon: createIcon(calm, phosphor) },
} as const;

/** The tone of what is written about a security. */
export function SentimentPill({ sentiment = Sentiment.NEUTRAL }: { sentiment?: Sentiment }) {
  const { colors, spacing } = useTheme();
  const texts = useTranslations().brand_refresh.daily_pulse_screen.sentiment;
  const { color, icon } = looks[sentiment];
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        gap: spacing.s1 / 2,
        paddingHorizontal: spacing.s1,
        paddingVertical: spacing.s1 / 2,
        borderRadius: 4,
        backgroundColor: colors[color],
      }}
    >
      <ZUIIcon source={icon} size={16} color="W01" />
      <ZUITextView variant="Caption1-Semi" color="W01">
        {texts[sentiment]}
      </ZUITextView>
    </View>
  );
}
