/*
 * Makes the line icons for the sources of a document. `outline` wraps path data and the size of
 * its box in a component that strokes the path in the given colour and leaves it unfilled.
 */
import { Path } from 'react-native-svg';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

function outline(lines: string, boxWidth: number, boxHeight: number): IconComponent {
  // Without a size the icon is as large as its box, so `CameraIcon` is 21 by 19. The `viewBox`
  // stays the same for other sizes, which scales the drawing instead of cropping it.
  return function Icon({ color, width = boxWidth, height = boxHeight, ...rest }) {
    return (
      <SVGExt width={width} height={height} viewBox={`0 0 ${boxWidth} ${boxHeight}`} {...rest}>
        <Path
          d={lines}
          fill="none"
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </SVGExt>
    );
  };
}

export const CameraIcon = outline(
  'M1 4.5h4L7 1.5h7l2 3h4V17H1ZM7.25 10.25a3.25 3.25 0 1 0 6.5 0a3.25 3.25 0 1 0-6.5 0',
  21,
  19,
);
export const GalleryIcon = outline(
  'M1 1.5h6l2 3h11V18H1ZM3 18l5.5-6 3.5 3.5 2.5-2L19 18M14.5 8.75a.75.75 0 1 0 1.5 0a.75.75 0 1 0-1.5 0',
  21,
  19,
);
export const DocumentIcon = outline('M5 1h7.5L17 5.5V16H5ZM12 1v5h5M5 5H1v15h12v-4', 18, 21);
