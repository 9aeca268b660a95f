import { useId } from 'react';
import { Circle, Defs, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

const hills = [
  [
    '#2E5FCF',
    'M0 390V212.6C48.8 212.6 48.8 221.9 97.5 221.9S146.3 179.7 195 179.7S243.8 197.7 292.5 197.7S341.3 228.2 390 228.2V390Z',
  ],
  [
    '#2451BD',
    'M0 390V260.7C48.8 260.7 48.8 218.3 97.5 218.3S146.3 232.4 195 232.4S243.8 265.7 292.5 265.7S341.3 230.1 390 230.1V390Z',
  ],
  [
    '#1B43A3',
    'M0 390V258.6C48.8 258.6 48.8 270.6 97.5 270.6S146.3 299.1 195 299.1S243.8 268.7 292.5 268.7S341.3 259.8 390 259.8V390Z',
  ],
  [
    '#143684',
    'M0 390V328.6C48.8 328.6 48.8 320.3 97.5 320.3S146.3 295.4 195 295.4S243.8 319.8 292.5 319.8S341.3 328.9 390 328.9V390Z',
  ],
] as const;

/** Hills at night under a gold disc, wide enough to fill any area. */
export function Landscape() {
  // Of two pictures on a page a browser would take the colours from the first, which may be hidden.
  const sky = `sky-${useId().replace(/\W/g, '')}`;
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 390 390" preserveAspectRatio="xMidYMid slice">
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#112D63" />
          <Stop offset="0.55" stopColor="#1F49B4" />
          <Stop offset="1" stopColor="#3A6DD8" />
        </LinearGradient>
      </Defs>
      <Rect width={390} height={390} fill={`url(#${sky})`} />
      <Circle cx={284.7} cy={135.5} r={72} fill="#EBDAC2" fillOpacity={0.14} />
      <Circle cx={284.7} cy={135.5} r={46.5} fill="#EBCF9C" />
      {hills.map(([color, outline]) => (
        <Path key={color} d={outline} fill={color} />
      ))}
    </SVGExt>
  );
}
