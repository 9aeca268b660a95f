import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { format, FULL_MONTH_DATE_FORMAT } from '@/localisation/dates';
import { DateListTestIDs } from '@/trade/orders/options/testIds';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import dayjs from '@/utils/dayjs';

interface DateListProps {
  dates: readonly string[];
  selectedDate: string | undefined;
  onSelect: (date: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The same day of the calendar, wherever the phone is. */
const convertUtcDateToLocal = (date: string) => dayjs(dayjs.utc(date).format('YYYY-MM-DD'));

export function DateList({ dates, selectedDate, onSelect, style }: DateListProps) {
  const styles = useStyles();
  const { expiry_text } = useActTranslations().options_screen;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      testID={DateListTestIDs.CONTAINER}
      style={[styles.strip, style]}
    >
      <RadioGroup aria-label={expiry_text} style={styles.pills}>
        {dates.map((date) => {
          const day = convertUtcDateToLocal(date);
          const isSelected = date === selectedDate;
          const color = isSelected ? 'B07' : 'B03';
          return (
            <AnimatedRipple
              key={date}
              role="radio"
              aria-checked={isSelected}
              aria-label={format(day, FULL_MONTH_DATE_FORMAT)}
              throttleTime={0}
              testID={DateListTestIDs.DATE_PILL}
              style={[styles.pill, isSelected && styles.selected]}
              onPress={() => !isSelected && onSelect(date)}
            >
              <ZUITextView variant="Label2-Wide" color={color} testID={DateListTestIDs.DAY}>
                {day.date()}
              </ZUITextView>
              <ZUITextView variant="Label4-Wide" color={color} testID={DateListTestIDs.MONTH}>
                {day.locale('en').format('MMM').toUpperCase()}
              </ZUITextView>
              <ZUITextView
                variant="Caption2-Reg"
                color={isSelected ? 'B07' : 'B04'}
                testID={DateListTestIDs.YEAR}
              >
                {day.year()}
              </ZUITextView>
            </AnimatedRipple>
          );
        })}
      </RadioGroup>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: { flexGrow: 0, flexShrink: 0 },
  pills: { flexDirection: 'row', gap: spacing.s2, padding: spacing.s4 },
  pill: { alignItems: 'center', minWidth: 56, padding: spacing.s2, borderRadius: radius.m },
  selected: { backgroundColor: colors.B06 },
}));
