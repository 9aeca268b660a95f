import { StyleSheet } from 'react-native';

import { RadioButtonGroup } from '@/forms-charts/form/RadioButtons';
import { RadioWithPoints } from '@/forms-charts/form/RadioWithPoints';
import { TextInputWithLabel } from '@/forms-charts/form/TextInputWithLabel';
import { Plus } from '@/forms-charts/icons/Plus';
import { HKIDNumberInput } from '@/forms-charts/inputs/HKIDNumberInput';
import { ZUITextButton } from '@/ui/press/ZUITextButton';

import { SelectCountryDropdownWrapper } from './SelectCountryDropdownWrapper';
import type { TaxFormConfig } from './TaxForm';
import { TINMandatoryPopup } from './TINMandatoryPopup';
import { USResidencePopup } from './USResidencePopup';

const styles = StyleSheet.create({ add: { alignSelf: 'flex-start' } });

const text = { component: TextInputWithLabel, isCompact: true };

/** The tax form in the newer design. */
export const TaxInfoFormConfig: TaxFormConfig = {
  design: 'newer',
  textGroup: 'tax_information_screen_new',
  inputs: {
    question: { component: RadioWithPoints, showDivider: false },
    country: { component: SelectCountryDropdownWrapper },
    choice: { component: RadioButtonGroup, showDivider: false, isCompact: true },
    text,
    hkid: { ...text, render: HKIDNumberInput },
  },
  AddButton: (button) => <ZUITextButton icon={Plus} containerStyle={styles.add} {...button} />,
  UsPopup: USResidencePopup,
  NoticePopup: TINMandatoryPopup,
};
