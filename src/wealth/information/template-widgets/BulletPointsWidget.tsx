/*
 * Draws an optional heading and below it a column of texts, each with a small dot in front.
 * Heading and texts come separately, from header and data, and either may be missing. The
 * container itself is drawn in any case, even with nothing in it.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BulletPointsWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

export function BulletPointsWidget({ data, header, style }: TemplateWidgetProps) {
  const styles = useStyles();
  return (
    <View testID={BulletPointsWidgetTestIds.CONTAINER} style={[styles.list, style]}>
      {Boolean(header?.title) && (
        <ZUITextView
          role="heading"
          variant="Body-Bolder-Lg"
          testID={BulletPointsWidgetTestIds.TITLE}
          style={header?.style}
        >
          {header?.title}
        </ZUITextView>
      )}
      {data?.bulletPoints?.map((text, index) => (
        <View key={index} style={styles.row}>
          <View style={styles.bullet} />
          <ZUITextView
            variant="Body-Regular-Sm"
            testID={BulletPointsWidgetTestIds.TEXT}
            style={styles.text}
          >
            {text}
          </ZUITextView>
        </View>
      ))}
    </View>
  );
}

/**
 * The dot is 4 high and starts 8 down, so its centre lies 10 below the top of the row, beside the
 * first line of a longer text. The flex of the text makes it wrap next to the dot.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { gap: spacing.s2 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  bullet: { width: 4, height: 4, marginTop: 8, borderRadius: 2, backgroundColor: colors.B01 },
  text: { flex: 1 },
}));
