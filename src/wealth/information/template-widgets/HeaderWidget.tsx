/*
 * Draws the logo of the fund manager above the name of the portfolio. The layout of the name goes
 * to onHeaderWidgetLayout, which TopSectionWidget hands down, so the page learns where the name
 * stands. The logo has a fixed box and is fitted into it at the left.
 */
import { View } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { HeaderWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

/** Who manages the portfolio, and its name. */
export function HeaderWidget({ data, header, onHeaderWidgetLayout }: TemplateWidgetProps) {
  // Without data the name isn't drawn, so onHeaderWidgetLayout isn't called either.
  if (!data) return null;
  return (
    <View testID={HeaderWidgetTestIds.CONTAINER} style={data.style}>
      <AppImage
        source={{ uri: data.fundManagerLogo }}
        testID={HeaderWidgetTestIds.LOGO}
        contentFit="contain"
        contentPosition="left"
        style={{ width: 115, height: 32 }}
      />
      <ZUITextView
        role="heading"
        variant="Body-Bolder-Lg"
        color="materialOnSurface"
        testID={HeaderWidgetTestIds.PORTFOLIO_NAME}
        onLayout={onHeaderWidgetLayout}
        style={header?.style}
      >
        {data.portfolioName}
      </ZUITextView>
    </View>
  );
}
