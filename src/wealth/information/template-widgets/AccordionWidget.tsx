/*
 * Renders the label and value pairs of a widget as rows that open and close. Each row holds its
 * own state, so several can be open at once. Rows are keyed by index, so that state belongs to a
 * position in the list and not to a question. Without data the container is empty.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { ACCORDIAN_WIDGET_TESTID as ids } from '@/shared/help/testIds';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { trackAccordionExpandClick } from './templateEvents';
import type { KeyValueEntry, TemplateWidgetProps } from './widget.types';

/** Questions that show their answers when pressed. */
export const AccordionWidget = ({ data, portfolioType, style }: TemplateWidgetProps) => (
  <View style={style}>
    {data?.values?.map((entry, index) => (
      <AccordionEntry key={index} entry={entry} portfolioType={portfolioType} />
    ))}
  </View>
);

/**
 * The type is needed for analytics alone and has no effect on what is drawn.
 */
interface AccordionEntryProps {
  entry: KeyValueEntry;
  portfolioType?: string;
}

function AccordionEntry({ entry: { label, value }, portfolioType }: AccordionEntryProps) {
  const styles = useStyles();
  const [isExpanded, setExpanded] = useState(false);
  const toggle = () => {
    // Tested before the state changes, so only opening is tracked: pressing a row three times
    // reports two events.
    if (!isExpanded) trackAccordionExpandClick(portfolioType, label);
    setExpanded(!isExpanded);
  };
  // The whole row is the button, and `aria-expanded` tells screen readers what the plus or minus
  // icon shows. The answer is handed to `ZUICollapsibleView` in both states, with `expanded`
  // deciding between them.
  return (
    <View testID={ids.CONTAINER} style={styles.entry}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isExpanded}
        throttleTime={0}
        testID={ids.BUTTON}
        style={styles.row}
        onPress={toggle}
      >
        <ZUITextView testID={ids.LABEL} style={styles.label}>
          {label}
        </ZUITextView>
        <ZUIIcon source={isExpanded ? MinusHeavy : PlusHeavy} size={16} testID={ids.ICON} />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isExpanded} testID={ids.DATA} style={styles.answer}>
        <ZUITextView variant="Caption1-Reg" testID={ids.MORE_DATA}>
          {value}
        </ZUITextView>
      </ZUICollapsibleView>
    </View>
  );
}

/**
 * `flexShrink` lets a long question wrap within the row instead of pushing the icon out of it.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  entry: { borderBottomWidth: 1, borderBottomColor: colors.neutralOutlineVariant },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s4,
    paddingVertical: spacing.s4,
  },
  label: { flexShrink: 1 },
  answer: { paddingBottom: spacing.s4 },
}));
