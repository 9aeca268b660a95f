import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import type { ChildTag } from '@/store/portfolio/records';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getReasonConfig } from '@/shared/portfolios/childPortfolioGoals';

import { testIDs } from './testIds';

type Goal = ChildTag['childPortfolioGoal'];

interface GoalRowsProps {
  goal?: Goal;
  disabled: boolean;
  onChange: (goal: Goal) => void;
}

/** What a child's portfolio can be for, to choose from. */
export function GoalRows({ goal, disabled, onChange }: GoalRowsProps) {
  const styles = useStyles();
  const { reason_config_text, tag_child_screen } = useTranslations().kids_portfolio;
  const renderReasons = ({ id, displayName, logo }: ReturnType<typeof getReasonConfig>[number]) => {
    const isChosen = id === goal;
    return (
      <AnimatedRipple
        key={id}
        role="radio"
        aria-label={undefined}
        aria-checked={isChosen}
        disabled={disabled}
        scaleOnPress={false}
        throttleTime={0}
        testID={testIDs.REASON_ITEM}
        style={[styles.row, isChosen && styles.chosen]}
        onPress={() => onChange(id)}
      >
        <ZUIRadioButton value={id} status={isChosen ? 'checked' : 'unchecked'} />
        <ZUIIcon source={logo} size={20} color={isChosen ? 'B07' : 'B01'} />
        <ZUITextView variant="Sub3-Semi" color={isChosen ? 'B07' : 'B01'}>
          {displayName}
        </ZUITextView>
      </AnimatedRipple>
    );
  };
  return (
    <View role="radiogroup" aria-label={tag_child_screen.reason_title} style={styles.rows}>
      {getReasonConfig(reason_config_text).map(renderReasons)}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  rows: { gap: spacing.s2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 48,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.s,
    borderColor: colors.W02,
    backgroundColor: colors.W02,
  },
  chosen: { borderColor: colors.B07 },
}));
