import { type FlatListProps, type ListRenderItem, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

const HEADER = [0];

interface AmountListProps<Item> extends Pick<FlatListProps<Item>, 'data' | 'keyExtractor'> {
  renderItem: ListRenderItem<Item>;
  titles: readonly [left: string, right: string];
}

/** Rows of two columns, whose titles stay at the top. */
export function AmountList<Item>({ titles, ...list }: AmountListProps<Item>) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  return (
    <LongList
      {...list}
      stickyHeaderIndices={HEADER}
      contentContainerStyle={{ paddingBottom: bottom }}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={
        <View style={styles.header}>
          {titles.map((title) => (
            <TextView key={title} variant="Label-Lighter-Md" color="materialOnSurfaceVariant">
              {title}
            </TextView>
          ))}
        </View>
      }
    />
  );
}

function Separator() {
  const styles = useStyles();
  return <ZUIDivider color="B05" style={styles.divider} />;
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.s4,
    paddingBottom: spacing.s2,
    backgroundColor: colors.materialContainerLow,
  },
  divider: { marginHorizontal: spacing.s4 },
}));
