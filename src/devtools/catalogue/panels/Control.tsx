/*
 * Draws the field for one story argument, picked by its kind, and hands new values to `onChange`.
 * Choices, switches, sliders and plain text pass their value on directly. Numbers without both
 * limits, colours and JSON go through `ParsedField`, which keeps the typed text as a draft and
 * uses a `Notation` to turn it into a value and back. The value itself stays with the caller; only
 * the draft is kept here.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import type { ControlKind } from '@/devtools/catalogue/story.types';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { getColor } from '@/ui/theme/appTheme';
import { makeStyles } from '@/ui/theme/useTheme';

interface ValueProps {
  name: string;
  value: unknown;
  onChange: (value: unknown) => void;
}

interface ControlProps extends ValueProps {
  type: ControlKind;
  options?: readonly unknown[];
  min?: number;
  max?: number;
}

/** Changes one argument of a story. */
export function Control({ type, options = [], min, max, ...props }: ControlProps) {
  // Kept together in `props` as well, so that all three can be spread into `ParsedField`.
  const { name, value, onChange } = props;
  const styles = useStyles();
  // The label is text, but the value is the option itself: 2 is shown as "2" and handed on as a
  // number.
  const choices = options.map((option) => ({ label: String(option), value: option }));
  switch (type) {
    case 'radio':
      return (
        <Labelled name={name}>
          <ToggleButton
            aria-label={name}
            value={value}
            options={choices}
            onChange={onChange}
            containerStyle={styles.options}
            labelStyle={styles.option}
          />
        </Labelled>
      );
    case 'select':
      return (
        <ZUISingleSelectDropdown
          label={name}
          value={value}
          menuItems={choices}
          onSelect={onChange}
        />
      );
    // Anything but a real `true` shows as off, an argument without a value included.
    case 'boolean':
      return (
        <View style={styles.row}>
          <ZUITextView variant="Caption4-Input">{name}</ZUITextView>
          <ZUIToggleSwitch aria-label={name} isOn={value === true} onToggle={onChange} />
        </View>
      );
    case 'number':
      // A slider needs both ends. With one or none of them the number is typed instead.
      if (min === undefined || max === undefined) return <ParsedField {...props} {...numbers} />;
      // Twenty steps span the range: from 0 to 10, each one is 0.5.
      return (
        <Labelled name={`${name}: ${writePlain(value)}`}>
          <ZUISlider
            aria-label={name}
            min={min}
            max={max}
            stepSize={(max - min) / 20}
            value={Number(value)}
            onValueChange={onChange}
          />
        </Labelled>
      );
    case 'color':
      return <ParsedField {...props} {...colors} />;
    case 'object':
      return <ParsedField {...props} {...objects} multiline />;
    case 'text':
      return <ZUITextInput label={name} value={writePlain(value)} onChangeText={onChange} />;
  }
}

const Labelled = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={{ gap: 8 }}>
    <ZUITextView variant="Caption4-Input">{name}</ZUITextView>
    {children}
  </View>
);

/**
 * Both directions between a value and its text. The hint is shown as long as `read` throws.
 */
interface Notation {
  write: (value: unknown) => string;
  /** Throws for what it can't read. */
  read: (text: string) => unknown;
  hint: string;
}

/**
 * Only null and undefined become empty text; 0 and false are written out.
 */
const writePlain = (value: unknown) => `${(value as string | number | undefined) ?? ''}`;

const numbers: Notation = {
  write: writePlain,
  read(text) {
    const number = Number(text);
    // A half-typed number such as "-" ends here, while "1e3" is read as 1000.
    if (Number.isNaN(number)) throw new Error('not a number');
    // `Number` reads blank text as 0. Without this check, emptying the field would set zero
    // instead of taking the value away.
    return text.trim() === '' ? undefined : number;
  },
  hint: 'Type a number.',
};

const colors: Notation = {
  write: writePlain,
  read(text) {
    if (text === '') return undefined;
    // The check is on what `getColor` makes of the text, but the text itself is handed on as
    // typed. Of hex digits, 3, 4, 6 or 8 pass: #d56b30 does, #d56b3 doesn't.
    if (!/^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(getColor(text)))
      throw new Error('no color');
    return text;
  },
  hint: 'Type a colour as #d56b30 or F.4.',
};

const objects: Notation = {
  // `JSON.stringify` returns undefined for undefined, hence the fallback to empty text.
  write: (value) => JSON.stringify(value, null, 2) ?? '',
  // Empty text throws too, so unlike a number or a colour, an object can't be taken away by
  // emptying its field.
  read: (text) => JSON.parse(text) as unknown,
  hint: 'Type JSON.',
};

/** What can't be read yet stays in the field, and the story keeps its last value. */
function ParsedField({
  name,
  value,
  onChange,
  write,
  read,
  hint,
  multiline,
}: ValueProps & Notation & { multiline?: boolean }) {
  // The draft remembers the value it belongs to. If `value` differs from that on a later render, a
  // reset for example, the text is written anew. This happens during rendering, so React starts
  // over before the outdated text is shown.
  const [draft, setDraft] = useState({ value, text: write(value), isWrong: false });
  // It was changed elsewhere.
  if (draft.value !== value) setDraft({ value, text: write(value), isWrong: false });
  const change = (text: string) => {
    try {
      const next = read(text);
      // The new value goes into the draft as well, so that it matches when it comes back through
      // `value`, and the text stays as typed: "1." isn't rewritten to "1". Objects are compared by
      // identity, so the caller has to pass back the very object it was given.
      setDraft({ value: next, text, isWrong: false });
      onChange(next);
    } catch {
      // Keeps the old `value`, so the comparison above finds no difference and leaves the
      // unreadable text alone.
      setDraft({ value, text, isWrong: true });
    }
  };
  return (
    <ZUITextInput
      label={name}
      value={draft.text}
      multiline={multiline}
      inputStyle={multiline && { minHeight: 160 }}
      autoCapitalize="none"
      autoCorrect={false}
      state={draft.isWrong ? 'error' : 'default'}
      infoMessage={draft.isWrong && hint}
      onChangeText={change}
    />
  );
}

const useStyles = makeStyles(({ colors: { B05 }, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { flexWrap: 'wrap', gap: spacing.s2, backgroundColor: 'transparent' },
  option: { borderWidth: 1, borderColor: B05 },
}));
