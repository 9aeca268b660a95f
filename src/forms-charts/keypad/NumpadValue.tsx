import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { formatNumberWithCommas } from '@/localisation/amounts';
import { fitText } from '@/platform/fitText';
import { growText } from '@/platform/textSize';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { textStyles } from '@/ui/text/AppText';
import { type ColorName, textScaling, type TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { Cursor } from './Cursor';
import { useNumpadContext } from './NumpadContext';
import { useNumpadField } from './useNumpadField';

export interface NumpadValueProps {
  /** Smaller figures; by default while a field of the screen holds a long text. */
  compact?: boolean;
  /** Says from outside whether the cursor blinks here. */
  isFocused?: boolean;
  /** The text of a keypad that the screen keeps itself. */
  numpadVal?: string;
  /** Writes that text into the form whenever it changes. */
  triggerNumpadOnChange?: boolean;
  numpadTextVariant?: TypescaleKey | keyof typeof textStyles;
  /** A role of the theme, or a colour. */
  numpadTextColor?: ColorName | (string & {});
  numpadCursorHeight?: number;
  hideNumpadCursor?: boolean;
  /** Draws something else in place of the cursor. */
  renderBlinkingComponent?: () => ReactNode;
  currencyTextStyles?: StyleProp<TextStyle>;
  placeholder?: string;
  /** Nobody has typed the value: the first digit replaces it. */
  isSuggestion?: boolean;
  autoFocus?: boolean;
  testID?: string;
  /** What the number is, for screen readers. */
  'aria-label'?: string;
  onPress?: () => void;
  onBlur?: () => void;
  /** Enter on a real keyboard. */
  onSubmitEditing?: () => void;
}

interface Props extends NumpadValueProps {
  id: unknown;
  value: string;
  prefix: string;
  suffix: string;
  /** The id of the view that tells what is wrong. */
  describedBy: string;
  onChange: (text: string) => void;
}

/** A number that is written on the screen's keypad. A press brings the keypad here. */
export function NumpadValue({
  id,
  value,
  prefix,
  suffix,
  describedBy,
  onChange,
  compact,
  isFocused,
  numpadVal,
  triggerNumpadOnChange = false,
  numpadTextVariant,
  numpadTextColor = 'B01',
  numpadCursorHeight,
  hideNumpadCursor = false,
  renderBlinkingComponent,
  currencyTextStyles,
  placeholder = '',
  isSuggestion,
  autoFocus,
  testID,
  'aria-label': name,
  onPress,
  onBlur,
  onSubmitEditing,
}: Props) {
  const { colors, typescale } = useTheme();
  const styles = useStyles();
  const { setFocus, compactMode = false } = useNumpadContext();
  const hasFocus = useNumpadField({ id, value, isSuggestion, autoFocus, onChange, onBlur });

  const takeNumpadVal = useEffectEvent((text: string) => onChange(text));
  useEffect(() => {
    if (triggerNumpadOnChange && numpadVal !== undefined) takeNumpadVal(numpadVal);
  }, [triggerNumpadOnChange, numpadVal]);

  const variant = numpadTextVariant ?? ((compact ?? compactMode) ? 'Price2-Reg' : 'Price1-Reg');
  const figure: TextStyle = { ...textStyles, ...typescale }[variant];
  const named = (colors as Record<string, unknown>)[numpadTextColor];
  const color = typeof named === 'string' ? named : numpadTextColor;
  const small = { fontSize: Math.round((figure.fontSize ?? 0) * 0.6), color: colors.B03 };
  const grow = (style: StyleProp<TextStyle>) => growText(style, textScaling.figure);

  const number = formatNumberWithCommas((numpadVal ?? value).replace(/^0+(?=\d)/, ''));
  const spoken = [prefix + (number || placeholder), suffix].filter(Boolean).join(' ');
  const focus = () => setFocus?.(id);
  // The types of React Native lack these; phones pass over them.
  const forBrowsers = {
    'aria-describedby': describedBy,
    onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onSubmitEditing?.(),
  };
  return (
    <AnimatedRipple
      {...forBrowsers}
      role="button"
      aria-label={[name, spoken].filter(Boolean).join(', ')}
      testID={testID}
      showRipple={false}
      scaleOnPress={false}
      throttleTime={0}
      style={styles.row}
      onFocus={focus}
      onPress={() => {
        focus();
        onPress?.();
      }}
    >
      <Announced onlyChanges text={spoken}>
        <Text
          ref={fitText}
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={textScaling.figure}
          style={grow([figure, styles.number, { color }])}
        >
          {prefix !== '' && <Text style={grow([small, currencyTextStyles])}>{`${prefix} `}</Text>}
          {number}
        </Text>
      </Announced>
      {(isFocused ?? hasFocus) &&
        !hideNumpadCursor &&
        (renderBlinkingComponent?.() ?? <Cursor height={numpadCursorHeight} />)}
      {number === '' && <Text style={grow([figure, { color: colors.B04 }])}>{placeholder}</Text>}
      {suffix !== '' && (
        <Text style={grow(figure)}>
          {' '}
          <Text style={grow(small)}>{suffix}</Text>
        </Text>
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s1 / 2,
    minHeight: 52,
  },
  number: { flexShrink: 1 },
}));
