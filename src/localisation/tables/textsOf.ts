import { isGroup } from './texts';

/** Every text of a table by its path. A list counts as one text. */
export const textsOf = (group: object, above = ''): [path: string, text: string][] =>
  Object.entries(group).flatMap(([key, value]: [string, unknown]) => {
    const path = above ? `${above}.${key}` : key;
    if (isGroup(value)) return textsOf(value, path);
    return [[path, typeof value === 'string' ? value : (JSON.stringify(value) ?? '')]];
  });
