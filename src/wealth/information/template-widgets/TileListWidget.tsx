/*
 * Lays out components in rows of two equal columns.
 */
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { TileListWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

/** Tiles two by two. A last one alone keeps its width beside an invisible copy. */
export function TileListWidget({ contentComponents, style }: TemplateWidgetProps) {
  const { spacing } = useTheme();
  // Pairs them up: A, B, C become [A, B] and [C, undefined]. Even places yield a pair, odd ones
  // nothing; the extra brackets are needed because flatMap removes one level.
  const rows = contentComponents.flatMap((Tile, index) =>
    index % 2 === 0 ? [[Tile, contentComponents[index + 1]] as const] : [],
  );
  // The copy fills the right column with opacity 0 and is kept from screen readers and touches, so
  // it can't be read or pressed twice.
  return (
    <View testID={TileListWidgetTestIds.CONTAINER} style={[{ gap: spacing.s2 }, style]}>
      {rows.map(([Left, Right], index) => (
        <View
          key={index}
          testID={TileListWidgetTestIds.ITEM}
          style={{ flexDirection: 'row', gap: spacing.s2 }}
        >
          <View style={{ flex: 1 }}>
            <Left />
          </View>
          <View aria-hidden={!Right} pointerEvents={Right ? 'auto' : 'none'} style={{ flex: 1 }}>
            {Right ? <Right /> : <Left style={{ opacity: 0 }} />}
          </View>
        </View>
      ))}
    </View>
  );
}
