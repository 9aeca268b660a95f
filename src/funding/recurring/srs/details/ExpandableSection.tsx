/*
 * Draws a titled block whose header opens and closes it. The open state lives here, while the
 * parent decides through isComplete which status text and colour the header shows. The children
 * are rendered in both states and just change style, so fields inside them stay mounted while the
 * section is closed.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useTranslations } from '@/localisation/context';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ExpandableSectionProps {
  title: string;
  /** A closed section still has to say that it holds the form up. */
  isComplete: boolean;
  /**
   * Read on the first render alone, as the start value of the state; a later change of this prop
   * doesn't open or close the section.
   */
  isInitiallyExpanded?: boolean;
  children: ReactNode;
}

export function ExpandableSection(props: ExpandableSectionProps) {
  const { title, isComplete, isInitiallyExpanded = false, children } = props;
  const styles = useStyles();
  const texts = useTranslations().srs_add_funds_screen;
  const [isExpanded, setExpanded] = useState(isInitiallyExpanded);
  // Follows isComplete and not isExpanded, so opening a section leaves its status as it is.
  const state = isComplete ? texts.section_done_text : texts.section_open_text;
  return (
    <View style={isExpanded && styles.expanded}>
      <ZUITouchableRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        throttleTime={0}
        style={styles.header}
        onPress={() => setExpanded(!isExpanded)}
      >
        <View style={styles.words}>
          <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color={isComplete ? 'GR02' : 'B03'}>
            {state}
          </ZUITextView>
        </View>
        <ZUIIcon source={isExpanded ? MinusHeavy : PlusHeavy} size={16} color="B01" />
      </ZUITouchableRipple>
      <ZUIDivider />
      {/* Hidden, not removed: its inputs keep their state. */}
      <View style={isExpanded ? styles.body : styles.hidden}>{children}</View>
    </View>
  );
}

/**
 * For the closed body, display 'none' takes it out of the layout, so that it leaves no gap,
 * without unmounting it.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  expanded: { backgroundColor: colors.W01 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s6,
  },
  words: { flex: 1, gap: spacing.s1 },
  body: { gap: spacing.s4, padding: spacing.s6 },
  hidden: { display: 'none' },
}));
