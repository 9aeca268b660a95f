/*
 * Stacks the sections and gives each its index and the callback for its position. The index is the
 * place in the list, so the positions reported by TabSectionWidget can be matched to it.
 */
import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

import { TabsWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

/** The sections behind the tabs, one below the other. */
export function TabsWidget({
  contentComponents,
  portfolioType,
  setTabSectionYCoordinates,
  style,
}: TemplateWidgetProps) {
  // Leaves room below the last section; a style from outside can override it.
  const { spacing } = useTheme();
  return (
    <View testID={TabsWidgetTestIds.CONTAINER} style={[{ marginBottom: spacing.s32 }, style]}>
      {contentComponents.map((Section, index) => (
        <Section
          key={index}
          index={index}
          portfolioType={portfolioType}
          setTabSectionYCoordinates={setTabSectionYCoordinates}
        />
      ))}
    </View>
  );
}
