/*
 * Draws a small card with a title, a tooltip, one large value and a line of explanation. It
 * formats nothing: the caller passes finished text, including any unit or placeholder.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/ui/theme/tokens';
import type { Look } from '@/wealth/create/recommender/look';
import { RecText } from '@/wealth/create/recommender/RecText';
import { RecTooltip } from '@/wealth/create/recommender/RecTooltip';
import { resultTestIds as testIds } from '@/wealth/create/recommender/testIds';

import { Panel } from './Panel';

interface ResultCardProps {
  title: string;
  /**
   * Shown as it stands, for example a percentage with its sign already attached.
   */
  value: string;
  desc: string;
  tooltipHeader: string;
  tooltipDesc: string;
  componentTheme?: Look;
  /**
   * Optional, and passed straight on to the tooltip; the card works without it.
   */
  onTooltipClick?: () => void;
}

/** One figure about the mix. Two stand side by side. */
export function ResultCard({
  title,
  value,
  desc,
  tooltipHeader,
  tooltipDesc,
  componentTheme,
  onTooltipClick,
}: ResultCardProps) {
  // Each card carries the same test ids, so a page with two cards gives two matches for each.
  return (
    <Panel
      componentTheme={componentTheme}
      testID={testIds.RESULT_CARD_CONTAINER}
      style={styles.card}
    >
      <View style={styles.header}>
        <RecText
          variant="subtitle3"
          tone="B03"
          testID={testIds.RESULT_CARD_HEADER}
          style={styles.title}
        >
          {title}
        </RecText>
        <RecTooltip
          screenTheme={componentTheme}
          caption={tooltipHeader}
          description={tooltipDesc}
          onTooltipClick={onTooltipClick}
        />
      </View>
      <RecText variant="headline5" testID={testIds.RESULT_CARD_VALUE}>
        {value}
      </RecText>
      <RecText variant="caption3" tone="B03" testID={testIds.RESULT_CARD_DESC}>
        {desc}
      </RecText>
    </Panel>
  );
}

/**
 * `flex: 1` makes neighbouring cards share the row equally, and the padding here replaces the
 * panel's larger default because `Panel` applies the passed style last.
 */
const styles = StyleSheet.create({
  card: { flex: 1, gap: spacing.s1, padding: spacing.s3 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { flex: 1 },
});
