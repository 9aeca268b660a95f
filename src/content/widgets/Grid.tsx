/*
 * Draws each record of its content through the Item it is given, under a row that holds the link
 * when there is one.
 */
import { FlatList, View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

import { LinkView } from './LinkView';
import type { DrawnWidgetProps } from './widget.types';
import { WidgetIcon } from './WidgetIcon';

/** A long list of cards under the link to all of them. */
export function Grid({ data, Item }: Partial<DrawnWidgetProps>) {
  const styles = useStyles();
  // Both props are optional here, so either may be absent. The check stands below useStyles
  // because React needs the same hooks at each draw.
  if (!data || !Item) return null;
  const link = data.header?.navigation;
  return (
    <View style={styles.grid}>
      <View style={styles.header}>
        {link && (
          <LinkView to={link.url}>
            <WidgetIcon name="navigate" />
          </LinkView>
        )}
      </View>
      <FlatList
        data={data.content}
        initialNumToRender={5}
        // The page around it scrolls.
        scrollEnabled={false}
        keyExtractor={({ type }, index) => type + index}
        renderItem={({ item }) => <Item data={item} />}
      />
    </View>
  );
}

/**
 * The header row is drawn even without a link, and is then empty.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  grid: {
    marginHorizontal: spacing.s4,
    marginTop: spacing.s4,
    backgroundColor: colors.G01,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
}));
