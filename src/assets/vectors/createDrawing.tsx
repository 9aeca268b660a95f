import { Circle, Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import type { ColorName } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';

interface DrawingProps {
  width?: number | `${number}%`;
  /** Follows the width unless told. */
  height?: number | `${number}%`;
  testID?: string;
}

/** An outline to fill, or with a thickness a line to draw. */
type Shape = readonly [outline: string, color: ColorName, thickness?: number];

/**
 * A drawing in the manner of the empty pages: an arch as the ground, a gold disc, two low hills, and
 * before them one object, in a box of 200 × 152.
 */
export const createDrawing = (
  disc: readonly [x: number, y: number, radius: number],
  object: readonly Shape[],
) =>
  function Drawing({
    width = 200,
    height = typeof width === 'number' ? width * 0.76 : width,
    testID,
  }: DrawingProps) {
    const { colors } = useTheme();
    const [cx, cy, r] = disc;
    return (
      <SVGExt width={width} height={height} viewBox="0 0 200 152" testID={testID}>
        <Path d="M28 152V88a72 72 0 0 1 144 0v64z" fill={colors.primaryContainerLow} />
        <Circle cx={cx} cy={cy} r={r} fill="#EBCF9C" />
        <Path d="M28 128c30-18 52-18 78-6s46 10 66 0v30H28z" fill={colors.primaryContainerHigh} />
        <Path d="M28 140c26-10 60-12 84-4s44 6 60 2v14H28z" fill={colors.primaryOutlineVariant} />
        {object.map(([outline, color, thickness]) => (
          <Path
            key={`${outline}${color}`}
            d={outline}
            {...(thickness
              ? {
                  stroke: colors[color],
                  strokeWidth: thickness,
                  strokeLinecap: 'round',
                  strokeLinejoin: 'round',
                }
              : { fill: colors[color] })}
          />
        ))}
      </SVGExt>
    );
  };
