import { View } from 'react-native';

import type { FeedbackEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import type { DailyPulseCardData } from '@/trade/baskets-stories/store/dailyPulseThunks';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FeedbackIcons } from './FeedbackIcons';
import { PulseStock } from './PulseStock';
import { Tracker } from './Tracker';

export interface CardContentProps {
  cardData: DailyPulseCardData;
  onFeedBack: (card: DailyPulseCardData, feedback: FeedbackEnum) => void;
}

/** What a card says, in the deck as in the list. */
export function CardContent({ cardData, onFeedBack }: CardContentProps) {
  const styles = useStyles();
  const { feedback_text } = useActTranslations().portfolio_insights_screen;
  const { title, description, tickerData, tracker, feedback } = cardData;
  return (
    <>
      <View style={styles.words}>
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.line}>
          {title}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" style={styles.line}>
          {description}
        </ZUITextView>
      </View>
      <View style={styles.content}>
        {tickerData?.map((stock) => (
          <PulseStock
            key={`${stock.ticker}:${stock.exchange}`}
            stock={stock}
            style={styles.stock}
          />
        ))}
        {tracker && <Tracker {...tracker} />}
      </View>
      <View style={styles.feedback}>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {feedback_text}
        </ZUITextView>
        <FeedbackIcons
          defaultFeedback={feedback}
          onSelect={(value) => onFeedBack(cardData, value)}
        />
      </View>
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  words: { padding: spacing.s3, paddingBottom: spacing.s2 },
  line: { marginTop: spacing.s1 },
  content: {
    flexGrow: 1,
    justifyContent: 'space-evenly',
    paddingHorizontal: spacing.s3,
    paddingBottom: spacing.s4,
  },
  stock: { minHeight: 52, paddingVertical: spacing.s1, paddingHorizontal: 0 },
  feedback: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing.s3,
    paddingTop: spacing.s4,
    borderTopWidth: 1,
    borderColor: colors.B06,
  },
}));
