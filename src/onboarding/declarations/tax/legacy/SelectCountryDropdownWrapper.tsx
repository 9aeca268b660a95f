import { StyleSheet, View } from 'react-native';

import { SelectCountryDropdown } from '@/forms-charts/inputs/SelectCountryDropdown';
import {
  type CountryFieldProps,
  useCountryField,
} from '@/onboarding/declarations/tax/useCountryField';
import { FormCaption } from '@/onboarding/flow/personal-details/inputs/FormCaption';
import { useOlderFrame } from '@/onboarding/flow/personal-details/inputs/OlderFrame';
import { TextButton } from '@/ui/press/TextButton';
import { AppText } from '@/ui/text/AppText';
import { radius, spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

/** Begins a residency in the older design. */
export function SelectCountryDropdownWrapper(props: CountryFieldProps) {
  const { title, note, picker, removal } = useCountryField(props);
  const { colors } = useTheme();
  const frame = useOlderFrame();
  return (
    <View style={[styles.block, { borderColor: colors.B05 }]}>
      <View style={styles.head}>
        <FormCaption isOlder text={title} />
        {removal && (
          <TextButton size="small" color={colors.B07} style={styles.remove} {...removal} />
        )}
      </View>
      {note && (
        <View style={[styles.note, { borderColor: colors.B05 }]}>
          <AppText variant="caption1" color={colors.B03}>
            {note}
          </AppText>
        </View>
      )}
      <SelectCountryDropdown showLetterIndex theme={frame} {...picker} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.s, paddingTop: spacing.m, borderTopWidth: 1 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remove: { alignSelf: 'center' },
  note: { padding: spacing.xs, borderWidth: 1, borderRadius: radius.m },
});
