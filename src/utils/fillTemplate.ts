import { TRANSLATION_REGEXP } from '@/constants/markup';

type Value = string | number | null | undefined;

/** What is percent-encoded already stays as it is: some callers encode what people typed. */
function encode(value: Value): string {
  const text = String(value ?? '');
  // "." and ".." lead to another path, also when they are encoded once.
  if (/^(?:\.|%2e){1,2}$/i.test(text)) return text.replace(/\.|%2e/gi, '%252E');
  return text.replace(/(%[\dA-F]{2})|[^%]+|%/gi, (part, encoded?: string) =>
    encoded ? part : encodeURIComponent(part),
  );
}

/** Fills `{{name}}` in a path or query. A value can't add a path segment or a parameter of its own. */
export const fillTemplate = (template: string, values: Readonly<Record<string, Value>> = {}) =>
  template.replace(TRANSLATION_REGEXP, (_, name: string) => encode(values[name]));
