/*
 * Draws the bar over the search: a back button and a controlled text field with a button to clear
 * it. The text lives in the parent, so typing and clearing both go through `onSearchTextChange`
 * and come back as `value`. An animated placeholder lies over the field and is hidden once there
 * is text.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { type TextInput, View } from 'react-native';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { fill } from '@/forms-charts/icons/phosphor/x-circle';
import { useTranslations } from '@/localisation/context';
import { AnimatedPlaceholder } from '@/shared/bars/AnimatedPlaceholder';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { SearchIcon } from '@/ui/fields/searchComponents';
import type { TextFieldProps } from '@/ui/fields/TextField';
import { type StartFocus, useStartFocus } from '@/ui/fields/useStartFocus';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const Clear = createIcon(fill, phosphor);

/**
 * The ref and the placeholder are taken out because the header sets both itself: it needs the ref
 * for focusing and draws its own placeholder.
 */
interface SearchHeaderProps extends Omit<TextFieldProps, 'ref' | 'placeholder'> {
  onGoBack: () => void;
  onSearchTextChange?: (text: string) => void;
}

/** The way back and the field, which has the focus once the screen stands still. */
export function SearchHeader({ onGoBack, onSearchTextChange, value, ...field }: SearchHeaderProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { kit, at } = useTranslations();
  const marginTop = useTopInset();
  const backLabel = useBackLabel();
  const input = useRef<TextInput>(null);
  const navigation = useNavigation<NonNullable<StartFocus['navigation']>>();
  // The hook gets the navigation so that the focus can wait for the end of the screen's
  // transition.
  useStartFocus(input, { autoFocus: true, navigation });
  // Empties the text through the parent, then returns the focus to the field so that the customer
  // can type on at once.
  const clear = () => {
    onSearchTextChange?.('');
    input.current?.focus();
  };
  // The order of the field's props matters: those before `{...field}` are defaults a caller can
  // replace, those after it are fixed. The native placeholder stays blank, or it would show
  // through under the animated one. That one is hidden from screen readers, which get the field's
  // label instead.
  return (
    <View style={[styles.bar, { marginTop }]}>
      <ZUIIconButton
        icon={CaretLeft}
        size={16}
        iconColor="B01"
        aria-label={backLabel}
        onPress={onGoBack}
      />
      <View style={styles.field}>
        <ZUITextInput
          role="searchbox"
          aria-label={kit.search_text}
          value={value}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          iconColor={colors.B03}
          leftActionButtonIcon={SearchIcon}
          actionButtonIcon={value ? Clear : undefined}
          actionButtonLabel={at.search_screen.clear_cta}
          inputStyle={styles.input}
          onActionButtonPress={clear}
          onChange={onSearchTextChange}
          {...field}
          ref={input}
          placeholder=""
          showStateIconOnSuccess={false}
        />
        <View aria-hidden style={[styles.placeholder, { opacity: value ? 0 : 1 }]}>
          <AnimatedPlaceholder />
        </View>
      </View>
    </View>
  );
}

/**
 * The placeholder is laid over the field, so it must let touches through with `pointerEvents`, or
 * a tap on it wouldn't reach the input. `minWidth: 0` lets the input shrink in its row.
 */
const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s1,
  },
  field: { flex: 1 },
  input: { minWidth: 0, paddingLeft: spacing.s4 },
  placeholder: {
    position: 'absolute',
    top: 0,
    right: spacing.s3,
    bottom: 0,
    left: spacing.s10,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
}));
