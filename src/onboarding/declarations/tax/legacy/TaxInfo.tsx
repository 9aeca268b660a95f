import { View } from 'react-native';

import { PlusIcon } from '@/forms-charts/icons/PlusIcon';
import { HKIDNumberInput } from '@/forms-charts/inputs/HKIDNumberInput';
import { TaxForm, type TaxFormConfig } from '@/onboarding/declarations/tax/TaxForm';
import { testIds } from '@/onboarding/declarations/tax/testIds';
import type { TaxInfoProps } from '@/onboarding/declarations/tax/useTaxStep';
import { OlderFrame } from '@/onboarding/flow/personal-details/inputs/OlderFrame';
import { TextButton } from '@/ui/press/TextButton';
import { getColor } from '@/ui/theme/appTheme';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { useTheme } from '@/ui/theme/useTheme';

import { RadioWithPoints } from './RadioWithPoints';
import { RefusalPopup } from './RefusalPopup';
import { SelectCountryDropdownWrapper } from './SelectCountryDropdownWrapper';
import { TextInputWithLabel } from './TextInputWithLabel';
import { USResidencePopup } from './USResidencePopup';

const config: TaxFormConfig = {
  design: 'older',
  textGroup: 'tax_information_screen',
  inputs: {
    question: { component: RadioWithPoints, testID: 'usTaxResidentRadio' },
    country: { component: SelectCountryDropdownWrapper },
    choice: { component: RadioWithPoints },
    text: { component: TextInputWithLabel },
    hkid: { component: TextInputWithLabel, render: OlderFrame, input: HKIDNumberInput },
  },
  AddButton,
  UsPopup: USResidencePopup,
  NoticePopup: RefusalPopup,
};

/** The tax step of the older design. */
export function TaxInfo({ theme, ...props }: TaxInfoProps & { theme?: AppSupportedThemes }) {
  const isNavy = theme === AppSupportedThemes.DARK;
  return (
    <ThemeScope isDark={isNavy}>
      <View
        testID={testIds.TAX_INFO}
        style={[{ flex: 1 }, isNavy && { backgroundColor: getColor('B.8') }]}
      >
        <TaxForm {...props} config={config} />
      </View>
    </ThemeScope>
  );
}

function AddButton(button: { onPress: () => void; children: string }) {
  const { colors } = useTheme();
  return <TextButton icon={PlusIcon} color={colors.B07} {...button} />;
}
