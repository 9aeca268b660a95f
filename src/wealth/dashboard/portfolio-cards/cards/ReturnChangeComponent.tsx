import { View } from 'react-native';

import { CaretDownFilled } from '@/forms-charts/icons/CaretDownFilled';
import { CaretUpFilled } from '@/forms-charts/icons/CaretUpFilled';
import type { ChangeType } from '@/store/prices/tickerChange';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const looks = {
  positive: { background: 'GR01', color: 'GR02', icon: CaretUpFilled, sign: '+' },
  negative: { background: 'R01', color: 'R02', icon: CaretDownFilled, sign: '−' },
  neutral: { background: 'B06', color: 'B02', icon: undefined, sign: undefined },
} as const;

interface ReturnChangeComponentProps {
  /** Shown as it is given, without its sign. */
  changePercent: number;
  changeType: ChangeType;
  testID?: string;
}

/** A return in per cent, as a chip beside its amount. */
export function ReturnChangeComponent({
  changePercent,
  changeType,
  testID,
}: ReturnChangeComponentProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { background, color, icon, sign } = looks[changeType];
  return (
    <View style={[styles.chip, { backgroundColor: colors[background] }]}>
      {icon && (
        <View role="img" aria-label={sign}>
          <ZUIIcon source={icon} size={10} color={color} />
        </View>
      )}
      <ZUITextView variant="Caption1-Semi" color={color} testID={testID}>
        {` ${Math.abs(changePercent)}%`}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s1,
    borderRadius: radius.s,
  },
}));
