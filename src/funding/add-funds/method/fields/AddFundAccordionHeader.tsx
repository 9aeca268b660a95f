/*
 * Draws the pressable title row of an accordion section, wrapped in a coachmark that can appear
 * after mounting. The parent owns expanded: this component only reports presses and picks the sign
 * and background to match. The coachmark is driven through a ref, shown by a timeout and hidden by
 * its own button or by a press on the row.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useTimeout } from '@/ui/hooks/useTimeout';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { Coachmark, type CoachmarkHandle } from './Coachmark';
import { PayNowCoachMarkContent } from './PayNowCoachMarkContent';

const testIds = addPackage({ container: 'add-fund-accordion-header-container' });

const COACH_MARK_DELAY = 200;

interface AddFundAccordionHeaderProps {
  title: string;
  expanded: boolean;
  onPress: () => void;
  /** Counts only as it is at first. */
  showCoachMark?: boolean;
}

export function AddFundAccordionHeader({
  title,
  expanded,
  onPress,
  showCoachMark = false,
}: AddFundAccordionHeaderProps) {
  const styles = useStyles();
  const coachMark = useRef<CoachmarkHandle>(null);
  // Keeps the first value of showCoachMark and has no setter, so a later change of the prop
  // neither starts nor cancels the coachmark.
  const [isCoached] = useState(showCoachMark);
  // The optional call makes this do nothing if the coachmark's handle isn't attached when the
  // timer fires.
  useTimeout(() => coachMark.current?.show(), isCoached ? COACH_MARK_DELAY : undefined);

  const hideCoachMark = () => coachMark.current?.hide();
  return (
    <Coachmark
      ref={coachMark}
      renderArrow={() => <View style={styles.gap} />}
      renderContent={() => <PayNowCoachMarkContent onGotIt={hideCoachMark} />}
    >
      <AnimatedRipple
        role="button"
        aria-label={title}
        aria-expanded={expanded}
        scaleOnPress={false}
        throttleTime={0}
        testID={testIds.container}
        style={[styles.row, expanded && styles.expanded]}
        onPress={() => {
          // Runs on each press, coached or not, and comes before onPress so that the mark is told
          // to go before the parent changes the section.
          hideCoachMark();
          onPress();
        }}
      >
        <ZUITextView variant="Sub3-Semi" color="B01" style={styles.title}>
          {title}
        </ZUITextView>
        <View style={styles.sign}>
          <ZUIIcon source={expanded ? MinusHeavy : PlusHeavy} size={16} color="B07" />
        </View>
      </AnimatedRipple>
    </Coachmark>
  );
}

/**
 * The row applies expanded after row, so its background replaces the G01 one while the section is
 * open. The gap style gives the coachmark an empty spacer in place of an arrow.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacing.s4,
    backgroundColor: colors.G01,
  },
  expanded: { backgroundColor: colors.W01 },
  title: { flex: 1 },
  sign: { width: 24, alignItems: 'center' },
  gap: { height: spacing.s2 },
}));
