import type { ComponentProps } from 'react';

import { ZUIMultiSelectDropdown } from './ZUIMultiSelectDropdown';
import { ZUISearchDropdown } from './ZUISearchDropdown';
import { ZUISingleSelectBottomSheet } from './ZUISingleSelectBottomSheet';
import { ZUISingleSelectDropdown } from './ZUISingleSelectDropdown';

type DropdownProps =
  | ({ type: 'multi' } & ComponentProps<typeof ZUIMultiSelectDropdown<string>>)
  | ({ type: 'searchable' } & ComponentProps<typeof ZUISearchDropdown<string>>)
  | ({ type: 'bottom-sheet' } & ComponentProps<typeof ZUISingleSelectBottomSheet<string>>)
  | ({ type?: 'single' } & ComponentProps<typeof ZUISingleSelectDropdown<string>>);

/** One name for the first generation's fields with a list; `type` says how the list is shown. */
export function Dropdown(props: DropdownProps) {
  switch (props.type) {
    case 'multi':
      return <ZUIMultiSelectDropdown {...props} />;
    case 'searchable':
      return <ZUISearchDropdown {...props} />;
    case 'bottom-sheet':
      return <ZUISingleSelectBottomSheet {...props} />;
    default:
      return <ZUISingleSelectDropdown {...props} />;
  }
}
