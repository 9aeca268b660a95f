/*
 * Draws the search box for a light or a dark surrounding. It holds no text: `value` comes from the
 * parent and each change goes back through `onChange`, so the parent can also empty the field.
 */
import { SearchHeavy } from '@/forms-charts/icons/SearchHeavy';
import { useTranslations } from '@/localisation/context';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { darkTheme, useTheme } from '@/ui/theme/useTheme';

interface SearchFieldProps {
  /** The bar around it is dark. */
  scrolled: boolean;
  value: string;
  onChange: (text: string) => void;
}

export function SearchField({ scrolled, value, onChange }: SearchFieldProps) {
  const { colors } = useTheme();
  const { input_placeholder_text } = useTranslations().select_etf_screen;
  // On a dark bar the placeholder, border and icon take the dark theme's shades, whatever theme
  // the app is in. The typed text picks its colour from the current theme instead.
  const around = scrolled ? darkTheme.colors : colors;
  return (
    <ZUITextInput
      role="searchbox"
      aria-label={input_placeholder_text}
      placeholder={input_placeholder_text}
      placeholderTextColor={around.B04}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      hideInfoMessage
      showStateIconOnSuccess={false}
      customBorderColor={around.B05}
      leftActionButtonIcon={SearchHeavy}
      iconColor={around.B02}
      value={value}
      onChangeText={onChange}
      style={{ height: 32, minHeight: 32, backgroundColor: 'transparent' }}
      inputStyle={{
        minWidth: 0,
        minHeight: 32,
        paddingVertical: 0,
        color: scrolled ? colors.W01 : colors.B01,
      }}
    />
  );
}
