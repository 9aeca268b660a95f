import type { ReactElement } from 'react';
import Animated from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import type { CompositionRow } from '@/store/portfolio/records';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CompositionTabProps extends Pick<
  BrandSceneProps,
  'updateOffsetY' | 'offsetY' | 'paddingTop' | 'ref'
> {
  routeKey: string;
  data?: CompositionRow[];
  header: ReactElement;
  renderItemFn: (row: CompositionRow) => ReactElement;
}

/** One list of holdings under the collapsing header. */
export function CompositionTab({
  routeKey,
  data,
  header,
  renderItemFn,
  paddingTop,
  ...wrapper
}: CompositionTabProps) {
  const { empty_text } = useTranslations().composition_screen;
  const styles = useStyles();
  const scene = useTabScene({ ...wrapper, route: { key: routeKey } });
  return (
    <Animated.FlatList
      {...scene}
      tabIndex={0}
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderItemFn(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={<ZUITextView style={styles.empty}>{empty_text}</ZUITextView>}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingTop }]}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingBottom: spacing.s6 },
  empty: { padding: spacing.s10, textAlign: 'center' },
}));
