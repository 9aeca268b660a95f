import { cloneElement, type ReactElement, type ReactNode } from 'react';

import { TRANSLATION_REGEXP } from '@/constants/markup';

export type Values = Readonly<Record<string, string | number | null | undefined>>;

/** Fills the text's placeholders. One without a value is a mistake in the code, not in the data. */
export const interpolate = (text: string | null | undefined, values: Values = {}): string =>
  (text ?? '').replace(TRANSLATION_REGEXP, (_, name: string) => {
    if (Object.hasOwn(values, name)) return String(values[name] ?? '');
    throw new Error(
      `Missing Key- "${name}" in the translation arguments. str:${text}, sub:${JSON.stringify(values)}`,
    );
  });

export type Components = Readonly<Record<string, ReactElement>>;

/** `<b>text</b>` up to the first closing tag of the same name, or `<br/>`. */
const TAG = /<(\w+)>(.*?)<\/\1>|<(\w+)\/>/g;

function format(text: string, values: Values, components: Components): ReactNode {
  const line = text.replace(/\r\n|\r|\n/g, '');
  const pieces: ReactNode[] = [];
  let end = 0;
  for (const [index, tag] of [...line.matchAll(TAG)].entries()) {
    const [markup, pair, inner, single] = tag;
    const name = pair ?? single ?? '';
    const component = Object.hasOwn(components, name) ? components[name] : undefined;
    pieces.push(interpolate(line.slice(end, tag.index), values));
    if (name === 'br') pieces.push('\n');
    else if (!component) {
      throw new Error(`Missing Key- "${name}" in the translation arguments.`);
    } else if (inner) {
      pieces.push(cloneElement(component, { key: index }, format(inner, values, components)));
    } else pieces.push(cloneElement(component, { key: index }));
    end = tag.index + markup.length;
  }
  if (pieces.length === 0) return interpolate(text, values);
  return [...pieces, interpolate(line.slice(end), values)].filter((piece) => piece !== '');
}

/** For a text of the server, which may hold tags and placeholders that we don't know: then it stands as it came. */
export function interpolateOrPlain(text: string, values: Values, components: Components) {
  try {
    return format(text, values, components);
  } catch {
    return text;
  }
}

interface InterpolateProps {
  str: string;
  values?: Values;
  /** The element that draws each tag of the text; its content becomes the tag's. */
  components?: Components;
}

/**
 * A text with styled or pressable pieces, to be put inside a text view. The tags are read before the
 * values go in, so a name that somebody typed is always shown as it is.
 */
export const Interpolate = ({ str, values, components }: InterpolateProps) =>
  components ? format(str, values ?? {}, components) : interpolate(str, values);
