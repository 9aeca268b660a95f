import { type BaseDropdownProps, DropdownField } from './DropdownField';
import { zelLook } from './ZelTextInput';

/** The same field in the look of the second generation. */
export function ZelBaseDropdown(props: BaseDropdownProps) {
  return <DropdownField {...props} look={zelLook} />;
}
