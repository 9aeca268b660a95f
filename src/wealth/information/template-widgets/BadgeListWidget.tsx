/*
 * Draws badge texts as a row that wraps onto further lines.
 */
import { View } from 'react-native';

import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { useTheme } from '@/ui/theme/useTheme';

import { BadgeListWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

export function BadgeListWidget({ data, style }: TemplateWidgetProps) {
  const { spacing } = useTheme();
  // Missing data, a missing list and an empty list all end here, so no empty container adds its
  // style to the page.
  if (!data?.badges?.length) return null;
  return (
    <View
      testID={BadgeListWidgetTestIds.CONTAINER}
      style={[{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s1 }, style]}
    >
      {data.badges.map((text, index) => (
        <ZelBadge key={index} text={text} testID={BadgeListWidgetTestIds.BADGE} />
      ))}
    </View>
  );
}
