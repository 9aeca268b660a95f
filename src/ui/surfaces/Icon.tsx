import type { ComponentType } from 'react';

type IconViewProps<Props> = Partial<Props> & { icon?: ComponentType<Props> };

/** Draws a drawing with everything else that it is given, or nothing. */
export function Icon<Props extends object>({ icon: Drawing, ...rest }: IconViewProps<Props>) {
  return Drawing ? <Drawing {...(rest as unknown as Props)} /> : null;
}
