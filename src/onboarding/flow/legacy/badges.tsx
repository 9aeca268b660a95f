import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg';

import type { IconProps } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';

/** A white pictogram on a navy disc. */
const createBadge = (pictogram: string) =>
  function Badge({ width = 40, height = 40, testID }: IconProps) {
    const id = useId();
    return (
      <SVGExt width={width} height={height} viewBox="0 0 40 40" testID={testID}>
        <Defs>
          <LinearGradient id={id} x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor="#33599C" />
            <Stop offset="1" stopColor="#112D63" />
          </LinearGradient>
        </Defs>
        <Circle cx={20} cy={20} r={19.5} fill={`url(#${id})`} stroke="white" />
        <Path d={pictogram} fill="white" />
      </SVGExt>
    );
  };

export const ic_portfolio_ai = createBadge(
  'M18 13l2.4 6.1L26.5 21.5l-6.1 2.4L18 30l-2.4-6.1L9.5 21.5l6.1-2.4zM27 9.5l1.1 2.9 2.9 1.1-2.9 1.1-1.1 2.9-1.1-2.9-2.9-1.1 2.9-1.1z',
);
export const ic_trade = createBadge('M11 22h4v6h-4zM18 17h4v11h-4zM25 11h4v17h-4z');
