import { useTranslations } from '@/localisation/context';
import { getReasonConfig } from '@/shared/portfolios/childPortfolioGoals';
import type { ChildTag } from '@/store/portfolio/records';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { testIDs } from './testIds';

type Goal = ChildTag['childPortfolioGoal'];

interface GoalRowsProps {
  goal?: Goal;
  disabled: boolean;
  onChange: (goal: Goal) => void;
}

/** What a child's portfolio can be for, to choose from. */
export function GoalRows({ goal, disabled, onChange }: GoalRowsProps) {
  const { spacing } = useTheme();
  const { reason_config_text, tag_child_screen } = useTranslations().kids_portfolio;
  const renderReasons = ({ id, displayName, logo }: ReturnType<typeof getReasonConfig>[number]) => {
    const isChosen = id === goal;
    return (
      <RadioRow
        key={id}
        look="card"
        isSelected={isChosen}
        disabled={disabled}
        testID={testIDs.REASON_ITEM}
        onPress={() => onChange(id)}
      >
        <ZUIIcon source={logo} size={20} color={isChosen ? 'B07' : 'B01'} />
        <ZUITextView variant="Sub3-Semi" color={isChosen ? 'B07' : 'B01'}>
          {displayName}
        </ZUITextView>
      </RadioRow>
    );
  };
  return (
    <RadioGroup aria-label={tag_child_screen.reason_title} style={{ gap: spacing.s2 }}>
      {getReasonConfig(reason_config_text).map(renderReasons)}
    </RadioGroup>
  );
}
