import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

export type TooltipContent = readonly { caption?: string; description?: string }[];

/** The terms of a question, each with what it means. */
export function TooltipModalBody({ tooltipContent }: { tooltipContent: TooltipContent }) {
  const { spacing } = useTheme();
  return tooltipContent.map(({ caption, description }, index) => (
    <View key={index} style={{ gap: spacing.s1 }}>
      {Boolean(caption) && (
        <ZUITextView variant="Sub3-Semi" color="B01">
          {caption}
        </ZUITextView>
      )}
      {Boolean(description) && (
        <ZUITextView variant="Body2-Reg" color="B03" style={{ marginBottom: spacing.s4 }}>
          {description}
        </ZUITextView>
      )}
    </View>
  ));
}
