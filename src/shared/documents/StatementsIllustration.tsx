/*
 * Draws two overlapping sheets with lines of text. Each shape is drawn twice, first dark and then
 * bright a little further up and to the left, so the dark copy shows as a shadow; the order of the
 * paths matters for that.
 */
import { Path } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

const DARK = '#27305A';

/**
 * A sheet is 112 wide and 144 high. Moved by 10 both ways it ends at 122 and 154, just filling the
 * `viewBox`.
 */
const sheetAt = (x: number, y: number) =>
  `M${x + 4} ${y}h80l28 28v112a4 4 0 0 1-4 4H${x + 4}a4 4 0 0 1-4-4V${y + 4}a4 4 0 0 1 4-4z`;
const linesAt = (x: number, y: number) =>
  [48, 76, 76, 60].map((length, row) => `M${x} ${y + row * 22}h${length}v8h-${length}z`).join('');

export const StatementsIllustration = ({ width = 122, height, testID }: IconProps) => (
  <SVGExt
    width={width}
    height={height ?? (width * 154) / 122}
    viewBox="0 0 122 154"
    testID={testID}
  >
    <Path d={sheetAt(10, 10)} fill={DARK} />
    <Path d={sheetAt(0, 0)} fill="#2F51C8" />
    <Path d={linesAt(21, 45)} fill={DARK} />
    <Path d={linesAt(18, 42)} fill="#F3F1ED" />
  </SVGExt>
);
