import { useTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { SelectCountryDropdown, type SelectCountryDropdownProps } from './SelectCountryDropdown';

const testIds = addPackage({ RESIDENTIAL: 'residential_caption' });

/** The country of a home, which begins the address. */
export function CountryInputWithLabel(props: SelectCountryDropdownProps) {
  const { residential_address_caption: caption } = useTranslations().new_personal_detail_screen;
  const { spacing } = useTheme();
  return (
    <>
      <ZUITextView
        upperCase
        variant="Label1-Wide"
        color="B01"
        testID={testIds.RESIDENTIAL}
        style={{ marginBottom: spacing.s4 }}
      >
        {caption}
      </ZUITextView>
      <SelectCountryDropdown {...props} />
    </>
  );
}
