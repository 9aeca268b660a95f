import { View } from 'react-native';

import { SelectCountryDropdown } from '@/forms-charts/inputs/SelectCountryDropdown';
import { useTranslations } from '@/localisation/context';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Contact } from './contact';

const testIds = addPackage({ COUNTRY_PHONE: 'country_phone', MOBILE: 'mobile' });

interface MobileFieldsProps {
  contact: Contact;
  error?: string;
  autoFocus?: boolean;
  /** The older design of the list, with letters beside the countries. */
  showLetterIndex?: boolean;
  onChange: (changes: Partial<Contact>) => void;
}

/** A mobile number and the country that it belongs to. */
export function MobileFields({
  contact,
  error,
  autoFocus,
  showLetterIndex,
  onChange,
}: MobileFieldsProps) {
  const texts = useTranslations().editAccountDetails;
  const styles = useStyles();
  return (
    <View>
      <View style={styles.row}>
        <SelectCountryDropdown
          showCountryPhoneCode
          showLetterIndex={showLetterIndex}
          label={texts.country}
          value={contact.countryCode}
          testID={testIds.COUNTRY_PHONE}
          containerStyle={styles.code}
          onChange={(countryCode) => onChange({ countryCode })}
        />
        <ZUIFormTextInput
          label={texts.mobile}
          value={contact.mobileNumber}
          error={Boolean(error)}
          autoFocus={autoFocus}
          inputMode="tel"
          autoComplete="tel-national"
          testID={testIds.MOBILE}
          aria-describedby={`${testIds.MOBILE}_error`}
          containerStyle={styles.number}
          onChange={(mobileNumber) => onChange({ mobileNumber })}
        />
      </View>
      {/* Below both, since the number's own column is narrow. */}
      <FieldInfo id={`${testIds.MOBILE}_error`} state="error" variant="Caption2-Reg">
        {error}
      </FieldInfo>
    </View>
  );
}

const useStyles = makeStyles(({ growLength, spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.s3 },
  code: { flexGrow: 4, flexShrink: 1, flexBasis: growLength(80) },
  number: { flexGrow: 7, flexShrink: 1, flexBasis: growLength(140) },
}));
