/*
 * Stacks the records of a list on a tinted surface under an optional title, and leaves the drawing
 * of each one to Item.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { DrawnWidgetProps } from './widget.types';

/** What is worth more attention than the rest of the page. */
export function HighlightedList({ data: list, Item }: DrawnWidgetProps) {
  // Items are keyed by position and get nothing but their own record, so flags such as isFromHome
  // stop here.
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {list.header?.title && (
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.title}>
          {list.header.title}
        </ZUITextView>
      )}
      {list.content?.map((item, index) => (
        <Item key={index} data={item} />
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  list: { paddingVertical: spacing.s2, backgroundColor: colors.materialContainerHigh },
  title: { marginTop: spacing.s4, marginHorizontal: spacing.s4 },
}));
