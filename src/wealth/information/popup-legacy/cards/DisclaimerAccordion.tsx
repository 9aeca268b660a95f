/*
 * Shows a title with an arrow, and the disclaimer text once the header is pressed.
 * CollapsibleAccordion keeps the open state and hands it to the custom header, which passes it on
 * to turn the arrow. Colours come from the dark palette whatever the popup's theme is.
 */
import { View } from 'react-native';

import { CollapsibleAccordion } from '@/ui/surfaces/CollapsibleAccordion';
import { AppText } from '@/ui/text/AppText';
import { getColor, radius, spacing } from '@/ui/theme/appTheme';

import { CARD_THEMES } from './cardThemes';
import { FoldArrow } from './FoldArrow';

interface DisclaimerAccordionProps {
  title: string;
  disclaimer: string;
  onChange?: (openSections: number[]) => void;
}

/**
 * Read once at module level, which works because the component takes no theme and the palette
 * can't change between renders.
 */
const look = CARD_THEMES.dark;

/** Fine print that unfolds, in a box that is navy in both themes. */
export function DisclaimerAccordion({ title, disclaimer, onChange }: DisclaimerAccordionProps) {
  const content = (
    <AppText variant="caption2" color={look.label} style={styles.text}>
      {disclaimer}
    </AppText>
  );
  // The accordion takes a list of sections, and this one has a single entry whose title is drawn
  // by the custom header.
  return (
    <CollapsibleAccordion
      isThemeDark
      lineBreakAfterHeader={false}
      data={[{ content }]}
      style={styles.box}
      onChange={onChange}
      renderCustomHeader={(_, isOpen) => (
        <View style={styles.header}>
          <FoldArrow isOpen={isOpen} color={look.label} />
          <AppText variant="caption2" color={look.label}>
            {title}
          </AppText>
        </View>
      )}
    />
  );
}

/**
 * Clipping the overflow keeps the unfolding text inside the rounded corners.
 */
const styles = {
  box: { borderRadius: radius.m, backgroundColor: getColor('B.4'), overflow: 'hidden' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xxs,
    minHeight: 44,
    paddingHorizontal: spacing.s,
  },
  text: { paddingHorizontal: spacing.s, paddingBottom: spacing.xs },
} as const;
