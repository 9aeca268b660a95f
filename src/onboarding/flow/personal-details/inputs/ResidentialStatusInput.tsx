import type { ComponentProps } from 'react';

import { SelectInputAdapter } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { getColor } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';

/** Says what is wrong only while nothing is chosen. */
export function ResidentialStatusInput({
  theme = 'light',
  error,
  ...field
}: ComponentProps<typeof SelectInputAdapter<string>>) {
  return (
    <SelectInputAdapter
      {...field}
      theme={theme}
      error={field.value ? undefined : error}
      iconColor={theme === 'dark' ? legacyColors.CHRISTMAS_ORANGE : getColor('BT.5')}
    />
  );
}
