/*
 * Paints a plain ground and over it a tile of 72 by 72 that repeats across the whole area. It is
 * positioned absolutely, so it takes no room in the layout of its parent.
 */
import { StyleSheet } from 'react-native';
import { Defs, Path, Pattern, Rect } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

/**
 * The four strings are joined into one path, so each must start with an absolute M.
 */
const BUBBLE = 'M10 10h18v12H18l-5 4v-4h-3z';
const RING = 'M52 18a6 6 0 1 0 .1 0z';
const CHART = 'M8 60l7-7 5 4 9-10';
const STAR = 'M54 50v12M48 56h12';

/** The wallpaper of a chat: small doodles on sand. It fills its parent. */
export function whatsapp_background() {
  return (
    <SVGExt width="100%" height="100%" style={StyleSheet.absoluteFill}>
      <Defs>
        <Pattern id="doodles" width={72} height={72} patternUnits="userSpaceOnUse">
          <Path
            d={BUBBLE + RING + CHART + STAR}
            fill="none"
            stroke="#ddd3c6"
            strokeWidth={1.5}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill="#ece5dd" />
      <Rect width="100%" height="100%" fill="url(#doodles)" />
    </SVGExt>
  );
}
