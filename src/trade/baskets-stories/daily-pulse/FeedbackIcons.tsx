import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

import { FeedbackEnum } from '@/constants/trade';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as down from '@/forms-charts/icons/phosphor/thumbs-down';
import * as up from '@/forms-charts/icons/phosphor/thumbs-up';
import { useActTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { spacing } from '@/ui/theme/appTheme';

const thumbs = [
  {
    value: FeedbackEnum.DOWNVOTE,
    label: 'not_helpful_cta',
    open: createIcon(down.regular, phosphor),
    filled: createIcon(down.fill, phosphor),
  },
  {
    value: FeedbackEnum.UPVOTE,
    label: 'helpful_cta',
    open: createIcon(up.regular, phosphor),
    filled: createIcon(up.fill, phosphor),
  },
] as const;

interface FeedbackIconsProps {
  onSelect: (feedback: FeedbackEnum) => void;
  defaultFeedback?: FeedbackEnum;
  style?: StyleProp<ViewStyle>;
}

/** A thumb down and one up. The choice can be changed, but not taken back. */
export function FeedbackIcons({ onSelect, defaultFeedback, style }: FeedbackIconsProps) {
  const texts = useActTranslations().portfolio_insights_screen;
  const [selected, setSelected] = useState(defaultFeedback);
  const select = (value: FeedbackEnum) => {
    if (value === selected) return;
    setSelected(value);
    onSelect(value);
  };
  return (
    <RadioGroup
      aria-label={texts.feedback_text}
      style={[{ flexDirection: 'row', gap: spacing.xxl }, style]}
    >
      {thumbs.map(({ value, label, open, filled }) => (
        <ZUIIconButton
          key={value}
          role="radio"
          aria-label={texts[label]}
          aria-checked={value === selected}
          icon={value === selected ? filled : open}
          size={20}
          throttleTime={0}
          style={{ opacity: value === selected ? 1 : 0.7 }}
          onPress={() => select(value)}
        />
      ))}
    </RadioGroup>
  );
}
