import { useEffect, useEffectEvent } from 'react';

interface Report<Values> {
  values: Values;
  isValid: boolean;
}

/** Tells a page how the form that it embeds stands: at the start and after every change. */
export function FormReporter<Values>({
  values,
  isValid,
  onChange,
}: Report<Values> & { onChange: (report: Report<Values>) => void }) {
  const report = useEffectEvent(onChange);
  useEffect(() => {
    report({ values, isValid });
  }, [values, isValid]);
  return null;
}
