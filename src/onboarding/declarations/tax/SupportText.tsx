import { cloneElement, type ReactElement } from 'react';
import type { TextProps } from 'react-native';

import { useLocale } from '@/localisation/context';
import { interpolateOrPlain } from '@/localisation/interpolate';
import { openURL } from '@/services/openURL';

interface SupportTextProps {
  /** Ours or the server's. */
  text: string;
  /** How the support's address looks. */
  link: ReactElement<TextProps>;
  highlight?: ReactElement;
}

/** A message that may name the support's address, to be put inside a text view. */
export function SupportText({ text, link, highlight }: SupportTextProps) {
  const { SUPPORT_EMAIL, SUPPORT_EMAIL_LINK } = useLocale().countryConstants;
  const email = cloneElement(link, {
    role: 'link',
    style: [link.props.style, { textDecorationLine: 'underline' }],
    onPress: () => void openURL(SUPPORT_EMAIL_LINK),
  });
  return interpolateOrPlain(
    text,
    { email: SUPPORT_EMAIL },
    { Email: email, email, highlight: highlight ?? <></> },
  );
}
