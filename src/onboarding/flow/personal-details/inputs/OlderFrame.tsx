import type { ComponentType } from 'react';

import {
  type InputThemeKey,
  inputThemes,
  useInputTheme,
} from '@/forms-charts/form/adapters/inputThemes';
import type { PartialTheme } from '@/ui/theme/useTheme';

/** Gives a field of the first generation the strong frame of the older ones beside it. */
export function useOlderFrame(theme?: InputThemeKey) {
  const look = inputThemes[useInputTheme(theme)];
  const { B04, primaryPrimary } = look.colors;
  return { ...look, colors: { ...look.colors, B06: B04, B03: primaryPrimary } };
}

/** For the inputs that exist in the first generation only. */
export function OlderFrame({
  input: Input,
  ...field
}: {
  input: ComponentType<{ theme: PartialTheme }>;
}) {
  return <Input {...field} theme={useOlderFrame()} />;
}
