/*
 * Draws one section of the page: a title, an optional help button and the widgets inside. After
 * layout it reports its index and vertical position through setTabSectionYCoordinates. The help
 * button opens a sheet with the tooltip of the header.
 */
import { View } from 'react-native';

import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { HelpButton } from './HelpButton';
import { TabSectionWidgetTestIds } from './testIds';
import { TooltipSheet } from './TooltipSheet';
import type { TemplateWidgetProps } from './widget.types';

/** What one tab leads to. It tells the page where it stands. */
export function TabSectionWidget({
  header,
  contentComponents,
  portfolioType,
  index = 0,
  setTabSectionYCoordinates,
  style,
}: TemplateWidgetProps) {
  const styles = useStyles();
  // A flag is enough here, as there is a single tooltip. It is handed to the sheet while the flag
  // is set, and the sheet closes when it gets undefined.
  const [isOpen, open, close] = useBooleanState();
  // A section without a header draws none of its content and reports no position.
  if (!header) return null;
  const { title, tooltip } = header;
  // The y of onLayout is relative to the parent view, so for sections within TabsWidget it counts
  // from the top of that container, not of the page.
  return (
    <View
      testID={TabSectionWidgetTestIds.CONTAINER}
      onLayout={({ nativeEvent }) => setTabSectionYCoordinates?.(index, nativeEvent.layout.y)}
      style={style}
    >
      <View style={styles.header}>
        <ZUITextView
          role="heading"
          variant="Body-Bolder-Lg"
          testID={TabSectionWidgetTestIds.HEADER_TITLE}
          style={header.style}
        >
          {title}
        </ZUITextView>
        {tooltip && <HelpButton label={title} onPress={open} />}
      </View>
      {contentComponents.map((Content, place) => (
        <Content key={place} portfolioType={portfolioType} />
      ))}
      <TooltipSheet tooltip={isOpen ? tooltip : undefined} onDismiss={close} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
