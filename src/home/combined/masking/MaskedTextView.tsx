import type { ComponentProps } from 'react';

import { ZUITextView } from '@/ui/text/ZUITextView';

import { useMaskedContext } from './MaskedContext';

export interface MaskedTextViewProps extends ComponentProps<typeof ZUITextView> {
  /** Hides this text whatever the page does. */
  masked?: boolean;
  /** Asterisks in its place; without it as many as the text has characters, which tells its size. */
  maskLength?: number;
}

/** An amount that shows asterisks while the page hides its amounts. */
export function MaskedTextView({
  children,
  masked = false,
  maskLength,
  ...text
}: MaskedTextViewProps) {
  const { isMasked } = useMaskedContext();
  const isHidden = (isMasked || masked) && typeof children === 'string';
  return (
    <ZUITextView {...text}>
      {isHidden ? (maskLength ? '*'.repeat(maskLength) : children.replace(/./gu, '*')) : children}
    </ZUITextView>
  );
}
