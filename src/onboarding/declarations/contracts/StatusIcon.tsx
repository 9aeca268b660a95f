/*
 * Draws one of two SVG icons in theme colours: clock hands on a filled disc of 16 by 16, or a
 * sheet with a folded corner at 26 by 26.
 */
import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useTheme } from '@/ui/theme/useTheme';

/**
 * Shared by both paths. Without fill 'none', SVG would fill the open shapes as well as stroke
 * them.
 */
const LINE = {
  fill: 'none',
  strokeWidth: 1.5,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** A contract, or the mark of an application that is being looked at. */
export function StatusIcon({ name }: { name: 'inprogress' | 'contract' }) {
  const { colors } = useTheme();
  return name === 'inprogress' ? (
    <SVGExt width={16} height={16} viewBox="0 0 16 16">
      <Circle cx={8} cy={8} r={8} fill={colors.G04} />
      <Path {...LINE} d="M8 4v4l2.5 1.5" stroke={colors.W01} />
    </SVGExt>
  ) : (
    <SVGExt width={26} height={26} viewBox="0 0 26 26">
      <Path {...LINE} d="M15 2H5v22h16V8zM15 2v6h6M9 14h8M9 18h5" stroke={colors.B03} />
    </SVGExt>
  );
}
