/*
 * Draws one paragraph of text in the style that comes with its data, or nothing without data.
 */
import { ZUITextView } from '@/ui/text/ZUITextView';

import { TextWidgetTestIds } from './testIds';
import type { TemplateWidgetProps } from './widget.types';

export function TextWidget({ data }: TemplateWidgetProps) {
  if (!data) return null;
  return (
    <ZUITextView variant="Body-Regular-Sm" testID={TextWidgetTestIds.TEXT_LABEL} style={data.style}>
      {data.text}
    </ZUITextView>
  );
}
