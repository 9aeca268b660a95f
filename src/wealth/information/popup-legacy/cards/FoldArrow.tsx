import { getColor } from '@/ui/theme/appTheme';

import { upward as Upward } from './cardIcons';

/** Points down while what it stands for is closed. */
export function FoldArrow({
  isOpen,
  color,
  testID,
}: {
  isOpen: boolean;
  color: string;
  testID?: string;
}) {
  return (
    <Upward
      color={getColor(color)}
      testID={testID}
      style={{ transform: [{ rotate: isOpen ? '360deg' : '180deg' }] }}
    />
  );
}
