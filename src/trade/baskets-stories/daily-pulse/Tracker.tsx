import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { CheckFilled } from '@/forms-charts/icons/CheckFilled';
import { useActTranslations } from '@/localisation/context';
import { getDateAndMonth } from '@/localisation/dates';
import { interpolate } from '@/localisation/interpolate';
import type { TrackedDay } from '@/trade/baskets-stories/store/dailyPulseThunks';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { AppText } from '@/ui/text/AppText';
import { getColor } from '@/ui/theme/appTheme';

interface TrackerProps {
  dates: readonly TrackedDay[];
  checkedItems: readonly string[];
  style?: StyleProp<ViewStyle>;
}

/** On which days the pulse was read, and what today's has covered. */
export const Tracker = ({ dates, checkedItems, style }: TrackerProps) => (
  <View style={[styles.panel, style]}>
    <CompletionTracker dates={dates} />
    <CheckList items={checkedItems} style={styles.list} />
  </View>
);

function CompletionTracker({ dates }: Pick<TrackerProps, 'dates'>) {
  const { day_read_text, day_unread_text } = useActTranslations().portfolio_insights_screen;
  return (
    <View style={[styles.wrapping, styles.days]}>
      {dates.map(({ first, second: isDone }) => {
        const date = getDateAndMonth(first);
        return (
          <View
            key={first}
            accessible
            role="img"
            aria-label={interpolate(isDone ? day_read_text : day_unread_text, { date })}
            style={styles.day}
          >
            {isDone ? (
              <ZUIIcon source={CheckFilled} size={28} color={getColor('G.5')} />
            ) : (
              <View style={styles.dash} />
            )}
            <AppText variant="headline6" color={isDone ? 'G.5' : 'N.13'}>
              {date}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const CheckList = ({
  items,
  style,
}: { items: readonly string[] } & Pick<TrackerProps, 'style'>) => (
  <View style={[styles.wrapping, style]}>
    {items.map((item) => (
      <View key={item} style={styles.item}>
        <Svg width={16} height={16} viewBox="0 0 16 16">
          <Path
            d="M3 8.5l3.5 3.5L13 4.5"
            fill="none"
            stroke={getColor('G.5')}
            strokeWidth={2}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Svg>
        <AppText variant="caption1" color="N.13">
          {item}
        </AppText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    padding: 12,
    paddingTop: 24,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: getColor('BT.1'),
  },
  wrapping: { flexDirection: 'row', flexWrap: 'wrap' },
  days: { justifyContent: 'space-evenly' },
  day: {
    width: 60,
    height: 52,
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 2,
  },
  dash: { width: 13, height: 1, marginTop: 15, backgroundColor: getColor('N.13') },
  list: { marginTop: 12 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 2, marginRight: 12, marginBottom: 4 },
});
