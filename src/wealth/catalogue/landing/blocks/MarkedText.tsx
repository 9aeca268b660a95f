import type { ComponentProps } from 'react';

import { Interpolate } from '@/localisation/interpolate';
import { AppText } from '@/ui/text/AppText';
import { LearnMore } from '@/wealth/catalogue/landing/LearnMore';

interface MarkedTextProps extends Omit<ComponentProps<typeof LearnMore>, 'children'> {
  text: string;
}

/** Part of a text, with its fine print and its link to the page `url`. */
export function MarkedText({ text, header, url }: MarkedTextProps) {
  return (
    <Interpolate
      str={text}
      components={{
        learnMoreComponent: <LearnMore header={header} url={url} />,
        exceptText: <AppText variant="caption1" type="regular" color="N.14" />,
      }}
    />
  );
}
