import type { ReactElement } from 'react';

import type { CompositionRow } from '@/store/portfolio/records';
import type { BrandSceneProps } from '@/ui/tabs/BrandTabWrapper';
import { useTabScene } from '@/ui/tabs/useTabScene';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

interface CompositionTabProps extends Pick<
  BrandSceneProps,
  'updateOffsetY' | 'offsetY' | 'paddingTop' | 'ref'
> {
  routeKey: string;
  data?: CompositionRow[];
  header: ReactElement;
  /** In place of the rows. */
  empty: ReactElement;
  renderItemFn: (row: CompositionRow) => ReactElement;
}

/** One list of holdings under the collapsing header. */
export function CompositionTab({
  routeKey,
  data,
  header,
  empty,
  renderItemFn,
  paddingTop,
  ...wrapper
}: CompositionTabProps) {
  const styles = useStyles();
  const scene = useTabScene({ ...wrapper, route: { key: routeKey } });
  return (
    <LongList
      animated
      {...scene}
      tabIndex={0}
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => renderItemFn(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={empty}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingTop }]}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { paddingBottom: spacing.s6 },
}));
