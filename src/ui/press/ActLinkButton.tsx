import type { ComponentProps } from 'react';

import { TextButton } from './TextButton';

/** The brokerage's text button: in its violet and in the middle of its row, unless told. */
export function ActLinkButton({
  type = 'at-primary',
  fullWidth = true,
  ...rest
}: ComponentProps<typeof TextButton>) {
  return <TextButton {...rest} type={type} fullWidth={fullWidth} />;
}
