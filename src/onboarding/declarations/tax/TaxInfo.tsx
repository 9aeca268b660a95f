import { TaxForm } from './TaxForm';
import { TaxInfoFormConfig } from './TaxInfoFormConfig';
import type { TaxInfoProps } from './useTaxStep';

/** The tax step of the newer design. */
export function TaxInfo(props: TaxInfoProps) {
  return <TaxForm {...props} config={TaxInfoFormConfig} />;
}
