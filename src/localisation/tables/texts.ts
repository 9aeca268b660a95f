/** What a leaf of a table may be: a text, a list in the order shown, or a list of small records. */
type Leaf = string | readonly unknown[];

/** A part of a table that says only what differs from the table below it. */
export type Changes<Texts> = {
  [Key in keyof Texts]?: Texts[Key] extends Leaf ? Texts[Key] : Changes<Texts[Key]>;
};

type Merged<Parts> = Parts extends readonly [infer First, ...infer Rest]
  ? First & Merged<Rest>
  : unknown;

type Group = Record<string, unknown>;

export const isGroup = (value: unknown): value is Group =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function lay(below: Group, above: Group, mayReplace: boolean): Group {
  const result = { ...below };
  for (const [key, value] of Object.entries(above)) {
    const old = below[key];
    if (isGroup(old) && isGroup(value)) result[key] = lay(old, value, mayReplace);
    else if (old !== undefined && !mayReplace) throw new Error(`Two files have the text ${key}`);
    else result[key] = value;
  }
  return result;
}

/**
 * One table out of the features' files. Shared groups (`general`, `errors`, `at`, `brand_refresh`)
 * may be spread over several of them; a text stands in one only.
 */
export const mergeTexts = <const Parts extends readonly object[]>(...parts: Parts) =>
  parts.reduce<Group>((table, part) => lay(table, part as Group, false), {}) as Merged<Parts>;

/** A table that takes its texts from another one, but for the changes. */
export const changeTexts = <Table extends object>(table: Table, ...changes: Changes<Table>[]) =>
  changes.reduce<Group>((below, part) => lay(below, part, true), table as Group) as Table;
