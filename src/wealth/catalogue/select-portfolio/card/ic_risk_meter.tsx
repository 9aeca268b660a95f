import { Path, type SvgProps } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/** A half circle of three parts, with a needle */
function RiskMeter(props: SvgProps) {
  const { colors } = useTheme();
  const arc = { strokeWidth: 2.5 };
  return (
    <SVGExt width={16} height={16} viewBox="0 0 16 16" {...props}>
      <Path d="M2 11.5A6 6 0 0 1 4.4 6.7" stroke={colors.GR02} {...arc} />
      <Path d="M5.6 6A6 6 0 0 1 10.4 6" stroke={colors.G04} {...arc} />
      <Path d="M11.6 6.7A6 6 0 0 1 14 11.5" stroke={colors.R02} {...arc} />
      <Path d="M8 11.5l2.4-3" stroke={colors.B03} strokeWidth={1.5} strokeLinecap="round" />
    </SVGExt>
  );
}

export { RiskMeter as ic_risk_meter };
