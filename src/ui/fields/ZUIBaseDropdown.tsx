import { type BaseDropdownProps, DropdownField } from './DropdownField';
import { zuiLook } from './ZUITextInput';

/** The first generation's field for what is chosen from a list. It holds no choice of its own. */
export function ZUIBaseDropdown(props: BaseDropdownProps) {
  return <DropdownField {...props} look={zuiLook} />;
}
