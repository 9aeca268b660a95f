import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { addPackage, addPrefixToID } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/appTheme';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ LINE_1: 'line1', TEXT: 'orText', LINE_2: 'line2' });

interface OrDividerProps {
  color?: ColorName;
  marginVertical?: number;
  /** Both win over `marginVertical`. */
  marginTop?: number;
  marginBottom?: number;
  testID?: string;
}

/** Stands between two ways to do the same. */
export function OrDivider({
  color = 'B03',
  marginVertical = spacing.s,
  marginTop = marginVertical,
  marginBottom = marginVertical,
  testID = addPrefixToID('orDivider'),
}: OrDividerProps) {
  const { or_text: or } = useTranslations().general;
  const { colors } = useTheme();
  const line = { flexGrow: 1, height: 1, backgroundColor: colors[color] };
  return (
    <View
      testID={testID}
      style={{ flexDirection: 'row', alignItems: 'center', marginTop, marginBottom }}
    >
      <View testID={testIds.LINE_1} style={line} />
      <ZUITextView
        variant="Caption1-Semi"
        color={color}
        testID={testIds.TEXT}
        style={{ marginHorizontal: spacing.xs }}
      >
        {or.toUpperCase()}
      </ZUITextView>
      <View testID={testIds.LINE_2} style={line} />
    </View>
  );
}
