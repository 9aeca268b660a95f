import { ZUITextView } from '@/ui/text/ZUITextView';

import { TaxForm } from './TaxForm';
import { TaxInfoFormConfig } from './TaxInfoFormConfig';
import type { TaxInfoProps } from './useTaxStep';

/** The tax form with a heading of its own, since no onboarding stands around it. */
export function TaxInfoUpdate({ title, ...props }: TaxInfoProps & { title: string }) {
  return (
    <TaxForm {...props} config={TaxInfoFormConfig}>
      <ZUITextView role="heading" variant="Price3-Reg" color="B01">
        {title}
      </ZUITextView>
    </TaxForm>
  );
}
