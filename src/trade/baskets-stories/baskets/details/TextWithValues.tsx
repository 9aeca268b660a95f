/*
 * Renders a localised template as one text, filling in the values and giving two tags their own
 * look.
 */
import { Interpolate, type Values } from '@/localisation/interpolate';
import { TextView } from '@/ui/text/TextView';
import type { KitTextProps } from '@/ui/text/useTextProps';

interface TextWithValuesProps extends KitTextProps {
  /** May hold the tags `value` and `highlight`. */
  template: string;
  values?: Values;
}

export function TextWithValues({
  template,
  values,
  variant = 'Body-Regular-Sm',
  ...text
}: TextWithValuesProps) {
  // `value` follows the variant of the surrounding text and differs in colour alone, while
  // `highlight` keeps a fixed variant.
  const components = {
    value: <TextView variant={variant} color="primaryPrimary" />,
    highlight: <TextView variant="Body-Regular-Sm" color="systemPositiveOnContainer" />,
  };
  return (
    <TextView variant={variant} {...text}>
      <Interpolate str={template} values={values} components={components} />
    </TextView>
  );
}
