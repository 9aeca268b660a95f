import { Path } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { useFrame } from '@/ui/theme/device';
import { surfaces } from '@/ui/theme/tokens';

const HEIGHT = 60;

/** A band in the colour of the page, open below an arch that touches its upper edge. */
export function MaskSvg() {
  const { width } = useFrame();
  return (
    <SVGExt width={width} height={HEIGHT}>
      <Path
        d={`M0 0H${width}V${HEIGHT}Q${width / 2} ${-HEIGHT} 0 ${HEIGHT}Z`}
        fill={surfaces.welcome}
      />
    </SVGExt>
  );
}
