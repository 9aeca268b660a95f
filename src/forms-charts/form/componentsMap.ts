import { View } from 'react-native';

import { ZelSingleSelectBottomSheet } from '@/ui/fields/ZelSingleSelectBottomSheet';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUIMultiSelectDropdown } from '@/ui/fields/ZUIMultiSelectDropdown';
import { ZUISearchDropdown } from '@/ui/fields/ZUISearchDropdown';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';
import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';

import { CheckboxAdapter } from './adapters/CheckboxAdapter';
import { CustomTextAreaAdapter } from './adapters/CustomTextAreaAdapter';
import { RadioInputAdapter } from './adapters/RadioInputAdapter';
import { RadioInputBtnTypeAdapter } from './adapters/RadioInputBtnTypeAdapter';
import { SelectInputAdapter } from './adapters/SelectInputAdapter';
import { TextInputAdapter } from './adapters/TextInputAdapter';
import { ZelTextInputAdapter } from './adapters/ZelTextInputAdapter';

/** The inputs that field tables name by a word. */
export const componentsMap = {
  radio: RadioInputAdapter,
  text: TextInputAdapter,
  textZUI: ZUIFormTextInput,
  textZel: ZelTextInputAdapter,
  checkbox: CheckboxAdapter,
  select: SelectInputAdapter,
  zuiSelect: ZUISingleSelectDropdown,
  zuiSelectBottomSheet: ZUISingleSelectBottomSheet,
  zelSelectBottomSheet: ZelSingleSelectBottomSheet,
  textArea: CustomTextAreaAdapter,
  btnRadio: RadioInputBtnTypeAdapter,
  zuiMultiSelect: ZUIMultiSelectDropdown,
  zuiSearchSelect: ZUISearchDropdown,
  view: View,
};
