/*
 * Shows a title with its percentage as one pressable row and unfolds the children below it on a
 * press. Title, arrow and percentage lie inside the pressable, the children outside it, so a press
 * on the opened content doesn't fold the row. The theme picks the colours, while index and
 * numCompositions decide whether a line is drawn underneath.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';

import { AppText } from '@/ui/text/AppText';
import { getColor, spacing } from '@/ui/theme/appTheme';
import type { PopupTheme } from '@/wealth/information/popup-legacy/popupThemes';

import { CARD_THEMES } from './cardThemes';
import { cashCompositionTestIds as testIds } from './cashCompositionTestIds';
import { FoldArrow } from './FoldArrow';
import { Percentage } from './Percentage';

interface PortfolioDropdownProps {
  theme?: PopupTheme;
  title: string;
  titlePercentage: number | string;
  /** Its place among the card's rows, and their count. */
  index: number;
  /**
   * Needed to leave out the line below the last row: with 3 rows, index 0 and 1 draw one and index
   * 2, equal to 3 - 1, doesn't. A count that doesn't match the rows would misplace the gap.
   */
  numCompositions: number;
  children?: ReactNode;
}

/** A fund and its share, which opens to say more. */
export function PortfolioDropdown({
  theme = 'light',
  title,
  titlePercentage,
  index,
  numCompositions,
  children,
}: PortfolioDropdownProps) {
  const look = CARD_THEMES[theme];
  // Held by each row for itself, so several can be open at once. Folding unmounts the children,
  // and whatever state they keep is lost.
  const [isOpen, setOpen] = useState(false);
  return (
    <View testID={testIds.COMPOSITION_CONTAINER} style={styles.block}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        testID={testIds.BUTTON}
        style={({ pressed }) => ({
          opacity: pressed ? 0.8 : 1,
          marginBottom: isOpen ? spacing.xxs : spacing.xs,
        })}
        onPress={() => setOpen(!isOpen)}
      >
        <View testID={testIds.TITLE_ROW} style={styles.titleRow}>
          <AppText
            variant="caption1"
            type="semiBold"
            color={look.label}
            testID={testIds.TITLE}
            style={styles.title}
          >
            {title}
          </AppText>
          <FoldArrow isOpen={isOpen} color={look.label} testID={testIds.UP_ICON} />
        </View>
        <Percentage
          value={titlePercentage}
          color={look.value}
          testIDs={{
            row: testIds.PERCENT_CONTAINER,
            value: testIds.PERCENT_TEXT,
            sign: testIds.PERCENT_SYMBOL,
          }}
        />
      </Pressable>
      {isOpen && (
        <View testID={testIds.CHILDREN} style={styles.content}>
          {children}
        </View>
      )}
      {index !== numCompositions - 1 && (
        <View
          testID={testIds.BOTTOM_BORDER}
          style={{ height: 1, backgroundColor: getColor(look.border) }}
        />
      )}
    </View>
  );
}

const styles = {
  block: { marginTop: spacing.s },
  titleRow: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  title: { width: '90%' },
  content: { marginBottom: spacing.s },
} as const;
