import {
  TextInputAdapter,
  type TextInputAdapterProps,
} from '@/forms-charts/form/adapters/TextInputAdapter';

/** A month as cards print it. Number pads have no "/", so it comes by itself. */
export function MonthInput({ onChange, ...field }: TextInputAdapterProps) {
  const type = (text: string) =>
    onChange?.(text.replace(/\D/g, '').replace(/^(\d{2})(?=\d)/, '$1/'));
  return <TextInputAdapter {...field} inputMode="numeric" maxLength={7} onChange={type} />;
}
