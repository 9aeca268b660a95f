/*
 * Renders a marked-up string as body text with semi-bold parts.
 */
import type { ComponentProps } from 'react';

import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';

/**
 * The component sets children and variant itself, so callers can't pass them.
 */
interface BoldedTextProps extends Omit<ComponentProps<typeof ZUITextView>, 'children' | 'variant'> {
  text: string;
  boldTestID?: string;
}

/** Running text whose `b` parts are bold. */
export function BoldedText({ text, boldTestID, color = 'B01', ...rest }: BoldedTextProps) {
  // The property name `b` has to match the tag in the text.
  const b = <ZUITextView variant="Sub3-Semi" color={color} testID={boldTestID} />;
  return (
    <ZUITextView variant="Body2-Reg" color={color} {...rest}>
      <Interpolate str={text} components={{ b }} />
    </ZUITextView>
  );
}
