import { Rect } from 'react-native-svg';

import { radius } from '@/ui/theme/appTheme';

const TEXTBOX_WIDTH = 60;
export const TEXTBOX_HEIGHT = 18;

interface TextBoxProps {
  x?: number | `${number}%`;
  y?: number;
  /** Of the corners. */
  r?: number;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
}

/** One bone of a skeleton. It stands in a `CustomContentLoader`. */
export const TextBox = ({
  x = 0,
  y = 0,
  r = radius.s,
  width = TEXTBOX_WIDTH,
  height = TEXTBOX_HEIGHT,
}: TextBoxProps) => <Rect x={x} y={y} rx={r} ry={r} width={width} height={height} />;
