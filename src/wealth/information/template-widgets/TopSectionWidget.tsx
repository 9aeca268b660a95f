/*
 * Stacks the widgets at the top of the page on a background of their own. It passes the layout
 * callback through to them, and HeaderWidget attaches it to the portfolio name.
 */
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { TopSectionWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

/** The head of the page. */
export function TopSectionWidget({
  contentComponents,
  onHeaderWidgetLayout,
  style,
}: TemplateWidgetProps) {
  const { colors } = useTheme();
  return (
    <View
      testID={TopSectionWidgetTestIds.CONTAINER}
      style={[{ backgroundColor: colors.materialContainerHigh }, style]}
    >
      {contentComponents.map((Content, index) => (
        <Content key={index} onHeaderWidgetLayout={onHeaderWidgetLayout} />
      ))}
    </View>
  );
}
