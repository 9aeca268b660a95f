import type { ComponentProps } from 'react';

import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';

const labelProps = {
  variant: 'Body2-Reg',
  color: 'B01',
  // In line with the box.
  style: { flex: 1, marginTop: 4 },
} as const;

/** A switch of the developer tools. */
export const DevCheckbox = (props: ComponentProps<typeof CheckboxWithLabel>) => (
  <CheckboxWithLabel {...props} labelProps={labelProps} />
);
