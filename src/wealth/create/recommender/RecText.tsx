import type { ComponentProps } from 'react';

import { AppText } from '@/ui/text/AppText';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

/** The older text in a colour of the theme in force, which the recommender has in light and dark. */
export function RecText({
  tone = 'B01',
  ...rest
}: ComponentProps<typeof AppText> & { tone?: ColorName }) {
  const { colors } = useTheme();
  return <AppText color={colors[tone]} {...rest} />;
}
