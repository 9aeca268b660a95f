/*
 * Fixes the label's text style for the developer tools; spread first, a caller's own `labelProps`
 * would be overridden.
 */
import type { ComponentProps } from 'react';

import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';

const labelProps = { variant: 'Body2-Reg', color: 'B01' } as const;

/** A switch of the developer tools. */
export const DevCheckbox = (props: ComponentProps<typeof CheckboxWithLabel>) => (
  <CheckboxWithLabel {...props} labelProps={labelProps} />
);
