import { View } from 'react-native';

import { SelectCountryDropdown } from '@/forms-charts/inputs/SelectCountryDropdown';
import { FormCaption } from '@/onboarding/flow/personal-details/inputs/FormCaption';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIDs } from './testIds';
import { type CountryFieldProps, useCountryField } from './useCountryField';

/** Begins a residency in the newer design. */
export function SelectCountryDropdownWrapper(props: CountryFieldProps) {
  const { index, setting } = props;
  const { title, note, picker, removal } = useCountryField(props);
  const styles = useStyles();
  const showTopDivider = index > 0 || !setting.isUnified;
  return (
    <View style={styles.block}>
      {showTopDivider && <ZUIDivider style={styles.divider} />}
      <View style={styles.head}>
        <FormCaption text={title} testID={testIDs.SELECT_COUNTRY_DROPDOWN_TITLE} />
        {removal && <ZUITextButton size="small" {...removal} />}
      </View>
      {note && <ZUIBanner text={note} />}
      <SelectCountryDropdown
        {...picker}
        {...(setting.isRemediationPopup && { testID: testIDs.SELECT_COUNTRY_DROPDOWN })}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s4 },
  /** From edge to edge. */
  divider: { marginHorizontal: -spacing.s6, marginBottom: spacing.s2 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
}));
