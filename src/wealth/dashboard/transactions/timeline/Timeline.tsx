import { useState } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { StatusPill } from '@/wealth/dashboard/transactions/StatusPill';

import { TimelineCircle } from './TimelineCircle';
import type { TimelineItem } from './transformTimeline';

interface TimelineProps {
  data?: TimelineItem[];
  /** For the items that bring none of their own. */
  renderDetail?: TimelineItem['renderDetail'];
}

export function Timeline({ data, renderDetail }: TimelineProps) {
  const styles = useStyles();
  if (!data) return null;
  return (
    <View role="list" style={styles.list}>
      {data.map((item, position) => (
        // A step has nothing but its place to be known by.
        // oxlint-disable-next-line react/no-array-index-key
        <Step key={position} item={{ renderDetail, ...item }} />
      ))}
    </View>
  );
}

function Step({ item }: { item: TimelineItem }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const [height, setHeight] = useState(0);
  return (
    <View role="listitem" style={styles.step}>
      <View style={styles.marker}>
        <TimelineCircle {...item} lineHeight={height} lineWidth={1} iconColor={colors.B07} />
      </View>
      <View
        style={styles.words}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        <View style={styles.heading}>
          <ZUITextView variant="Sub3-Semi" color={item.titleTextColor}>
            {item.title}
          </ZUITextView>
          {item.chipText ? (
            <StatusPill background={item.chipColor} color={item.chipTextColor}>
              {item.chipText}
            </StatusPill>
          ) : null}
        </View>
        <ZUITextView color={item.descriptionTextColor}>{item.description}</ZUITextView>
        {item.renderDetail?.(item)}
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { paddingTop: spacing.s6 },
  step: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.s4 },
  // Level with the title's first line.
  marker: { top: 2 },
  words: { flex: 1, paddingBottom: spacing.s8 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginBottom: spacing.s1,
  },
}));
