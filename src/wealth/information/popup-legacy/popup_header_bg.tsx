/*
 * Builds the light and dark header pictures from one drawing, which takes its three colours as
 * palette references and resolves them on render.
 */
import { StyleSheet } from 'react-native';
import { Circle, Path, Rect } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { getColor } from '@/ui/theme/appTheme';

/** Two hills and a sun behind the header's texts. It fills its parent. */
const createBackground = (sky: string, hill: string, sun: string) =>
  function HeaderBackground() {
    // The slice setting scales the drawing to cover the parent and crops from the left and top. In
    // a parent of 195 by 130 the scale is 1 and x from 195 to 390 shows, so the sun at 326 stays
    // in view.
    return (
      <SVGExt
        width="100%"
        height="100%"
        viewBox="0 0 390 130"
        preserveAspectRatio="xMaxYMax slice"
        style={StyleSheet.absoluteFill}
      >
        <Rect width={390} height={130} fill={getColor(sky)} />
        <Circle cx={326} cy={98} r={15} fill={getColor(sun)} />
        <Path d="M150 130c70-4 110-40 160-32s60 10 80 2v30z" fill={getColor(hill)} opacity={0.5} />
        <Path d="M0 130c110-14 200-4 270-10s90-12 120-4v14z" fill={getColor(hill)} opacity={0.6} />
      </SVGExt>
    );
  };

export const popup_header_bg_light = createBackground('BT.1', 'BT.2', 'A.1');
export const popup_header_bg_dark = createBackground('B.4', 'B.3', 'A.4');
