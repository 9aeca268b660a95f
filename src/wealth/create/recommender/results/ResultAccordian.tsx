/*
 * Puts titled sections into a collapsible card in the look of the results page.
 * `CollapsibleAccordion` does the opening and closing; this wraps each section's content in
 * padding and a bottom line, and supplies the header.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CollapsibleAccordion } from '@/ui/surfaces/CollapsibleAccordion';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';
import type { Look } from '@/wealth/create/recommender/look';
import { resultTestIds } from '@/wealth/create/recommender/testIds';

import { Panel } from './Panel';
import { RecAccordionHeader } from './RecAccordionHeader';

interface ResultAccordianProps {
  data: readonly { title: string; content: ReactNode }[];
  componentTheme?: Look;
  /** After each change that leaves a section open. */
  onExpand?: () => void;
}

export function ResultAccordian({ data, componentTheme, onExpand }: ResultAccordianProps) {
  // The hooks below run outside the scope that `Panel` opens further down, so the dark theme has
  // to be handed to them explicitly.
  const theme = componentTheme === 'dark' ? darkTheme : undefined;
  const { colors } = useTheme(theme);
  const styles = useStyles({ theme });
  return (
    <Panel
      componentTheme={componentTheme}
      testID={resultTestIds.RESULT_ACCORDIAN_CONTAINER}
      style={styles.card}
    >
      <CollapsibleAccordion
        data={data.map(({ title, content }) => ({
          title,
          content: <View style={styles.content}>{content}</View>,
        }))}
        lineBreakAfterHeader={false}
        underlayColor={colors.W02}
        style={styles.sections}
        renderCustomHeader={({ title }, isOpened) => (
          <RecAccordionHeader theme={componentTheme} title={title} isOpened={isOpened} />
        )}
        onChange={(open) => {
          // `open` holds the sections open after the change. Opening one calls `onExpand`; closing
          // the last leaves length 0 and calls nothing.
          if (open.length > 0) onExpand?.();
        }}
      />
    </Panel>
  );
}

/**
 * `card` removes the panel's own padding so that headers and lines reach the edges, and clips what
 * sticks out, which the negative margin relies on.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  card: { padding: 0, overflow: 'hidden' },
  // The last line disappears under the card's own border.
  sections: { marginBottom: -1 },
  content: { padding: spacing.s4, borderBottomWidth: 1, borderColor: colors.B05 },
}));
