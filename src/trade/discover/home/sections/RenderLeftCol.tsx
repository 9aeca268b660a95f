/*
 * Draws one row of the sector list as a tab, with a tag after the name where one is due. The row
 * holds no state: its parent says which id is shown, and a press hands the whole collection back.
 */
import { Status } from '@/trade/discover/store/discoverContent';
import type { CollectionSummary } from '@/trade/discover/store/discoverSlice';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { showSectionStatusTag } from './sectionTag';

const testIDs = addPackage({ LEFT_COLUMN_ITEM: 'left_column_item' });

interface RenderLeftColProps {
  categoryData: CollectionSummary;
  /** The id of the sector that is shown. */
  activeSector: string;
  onPress: (categoryData: CollectionSummary) => void;
}

/** A sector in the column that they are chosen from. */
export function RenderLeftCol({ categoryData, activeSector, onPress }: RenderLeftColProps) {
  const styles = useStyles();
  // The parent passes the id of the sector in sight, including the one it falls back to, so a row
  // is marked before any press.
  const isActive = categoryData.id === activeSector;
  // Any tag other than NEW is left out, even on days inside its window.
  return (
    <AnimatedRipple
      role="tab"
      aria-label={undefined}
      aria-selected={isActive}
      variant="light"
      scaleOnPress={false}
      throttleTime={0}
      testID={testIDs.LEFT_COLUMN_ITEM}
      style={[styles.row, isActive && styles.active]}
      onPress={() => onPress(categoryData)}
    >
      <ZUITextView
        upperCase
        variant="Label4-Wide"
        color={isActive ? 'B07' : 'B03'}
        style={styles.name}
      >
        {categoryData.name}
      </ZUITextView>
      {categoryData.tag === Status.NEW && showSectionStatusTag(categoryData) && (
        <ZUITextView variant="Label4-Wide" color="G02">
          {categoryData.tag}
        </ZUITextView>
      )}
    </AnimatedRipple>
  );
}

/**
 * The row wraps, so a tag without room beside the name moves to a second line. The active
 * background is the same colour as the panel's.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    columnGap: spacing.s1,
    minHeight: 48,
    paddingVertical: spacing.s2,
    paddingLeft: spacing.s4,
    paddingRight: spacing.s1,
    outlineOffset: -2,
    backgroundColor: colors.G01,
  },
  active: { backgroundColor: colors.W01 },
  name: { flexShrink: 1 },
}));
