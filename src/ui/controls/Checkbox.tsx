import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CheckHeavy } from '@/forms-charts/icons/CheckHeavy';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { getColor } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

interface CheckboxProps {
  value: boolean;
  /** Gets the new value; the caller keeps it. */
  onChange: (value: boolean) => void;
  /** The label. */
  children?: ReactNode;
  'aria-label'?: string;
  testID?: string;
}

/** The check box of the older screens, pressed anywhere on its row. */
export function Checkbox({
  value,
  onChange,
  children,
  'aria-label': label,
  testID,
}: CheckboxProps) {
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={label}
      aria-checked={value}
      testID={testID}
      showRipple={false}
      scaleOnPress={false}
      throttleTime={0}
      style={{ flexDirection: 'row', alignItems: 'flex-start' }}
      onPress={() => onChange(!value)}
    >
      <LegacyCheckMark checked={value} />
      {children}
    </AnimatedRipple>
  );
}

interface LegacyCheckMarkProps {
  checked: boolean;
  /** A reference such as "BT.5", or a colour. */
  color?: string;
}

export function LegacyCheckMark({ checked, color = 'BT.5' }: LegacyCheckMarkProps) {
  const { growLength } = useTheme();
  const fill = getColor(color);
  return (
    <View
      style={{
        width: 18,
        height: 18,
        // In the middle of the label's first line.
        marginTop: growLength(8) - 2,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderColor: fill,
        backgroundColor: checked ? fill : 'transparent',
      }}
    >
      {checked && <ZUIIcon source={CheckHeavy} size={12} color={getColor('N.1')} />}
    </View>
  );
}
