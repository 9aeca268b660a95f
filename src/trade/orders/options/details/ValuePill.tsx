import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { fonts } from '@/ui/theme/tokens';

interface ValuePillProps {
  title: string;
  value: string;
  valueColor?: ComponentProps<typeof ZUITextView>['color'];
  titleTestID?: string;
  valueTestID?: string;
}

export function ValuePill({
  title,
  value,
  valueColor = 'B01',
  titleTestID,
  valueTestID,
}: ValuePillProps) {
  return (
    <View accessible>
      <ZUITextView variant="Caption1-Reg" color="B03" testID={titleTestID}>
        {title}
      </ZUITextView>
      <ZUITextView
        variant="Sub3-Semi"
        color={valueColor}
        testID={valueTestID}
        style={fonts.figures}
      >
        {value}
      </ZUITextView>
    </View>
  );
}
