import type { ComponentProps } from 'react';

import { AppText } from '@/ui/text/AppText';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

type SummaryTextProps = Omit<ComponentProps<typeof AppText>, 'color'> & { color?: ColorName };

/** The older design's text in a colour of the theme in force, since a summary may be dark on a light phone. */
export function SummaryText({ color = 'B01', variant = 'body2', ...text }: SummaryTextProps) {
  const { colors } = useTheme();
  return <AppText variant={variant} color={colors[color]} {...text} />;
}
