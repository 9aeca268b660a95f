/*
 * Works out which controls a story gets from its declared argument types and its current
 * arguments, and draws a `Control` for each. A declared kind wins; otherwise it is derived from
 * the current value. Changes and the reset go through `useArgs`, which also supplies the values
 * shown.
 */
import type { CatalogueStory } from '@/devtools/catalogue/sections';
import type { ArgType, ControlKind } from '@/devtools/catalogue/story.types';
import { useArgs } from '@/devtools/catalogue/useArgs';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { Control } from './Control';

/**
 * Looks into arrays and objects at every depth: { a: [1, null] } passes, { onPress: () => {} }
 * doesn't. Null counts as an empty object.
 */
const isData = (value: unknown): boolean =>
  typeof value === 'object'
    ? Object.values(value ?? {}).every(isData)
    : value === undefined || ['string', 'number', 'boolean'].includes(typeof value);

/** The control for an argument that has none of its own; nothing for handlers and drawings. */
function kindFor(value: unknown): ControlKind | undefined {
  if (typeof value === 'string') return 'text';
  if (typeof value === 'number' || typeof value === 'boolean') return typeof value as ControlKind;
  return value !== undefined && isData(value) ? 'object' : undefined;
}

/** "number" alone stands for a control without limits. */
const settingsOf = ({ control, type }: ArgType) =>
  typeof control === 'object' ? control : { type: control ?? type };

export function ControlsPanel({ story: { argTypes } }: { story: CatalogueStory }) {
  const { args, updateArgs, resetArgs } = useArgs();
  // Declared arguments come first, then those that only have a value. A name found in both keeps
  // its first place and gets one control.
  const names = [...new Set([...Object.keys(argTypes), ...Object.keys(args)])];
  const controls = names.flatMap((name) => {
    const argType = argTypes[name] ?? {};
    const settings = settingsOf(argType);
    // Without a declared kind, an argument that is undefined at the moment gets no type and is
    // left out below.
    const type = settings.type ?? kindFor(args[name]);
    return type ? [{ ...settings, name, type, options: argType.options }] : [];
  });
  if (controls.length === 0) return <ZUITextView color="B03">No controls.</ZUITextView>;
  return (
    <>
      {controls.map((control) => (
        <Control
          key={control.name}
          {...control}
          value={args[control.name]}
          onChange={(value) => updateArgs({ [control.name]: value })}
        />
      ))}
      <ZUITextButton style={{ alignSelf: 'flex-start' }} onPress={resetArgs}>
        Reset arguments
      </ZUITextButton>
    </>
  );
}
