import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

import { SVGExt } from '@/forms-charts/icons/SVGExt';

const hills = [
  'M0 179V121.2C44.8 121.2 44.8 125.7 89.5 125.7S134.3 105.4 179 105.4S223.8 114.1 268.5 114.1S313.3 128.7 358 128.7V179Z',
  'M0 179V144.4C44.8 144.4 44.8 124 89.5 124S134.3 130.7 179 130.7S223.8 146.8 268.5 146.8S313.3 129.7 358 129.7V179Z',
  'M0 179V143.4C44.8 143.4 44.8 149.1 89.5 149.1S134.3 162.9 179 162.9S223.8 148.2 268.5 148.2S313.3 144 358 144V179Z',
  'M0 179V177.1C44.8 177.1 44.8 173 89.5 173S134.3 161.1 179 161.1S223.8 172.8 268.5 172.8S313.3 177.2 358 177.2V179Z',
];

const day = {
  sky: ['#112D63', '#1F49B4', '#3A6DD8'],
  hills: ['#2E5FCF', '#2451BD', '#1B43A3', '#143684'],
  halo: '#EBDAC2',
};
const night: typeof day = {
  sky: ['#071736', '#10295A', '#1F468F'],
  hills: ['#1D4597', '#143677', '#0E285C', '#081A40'],
  halo: '#ABC0F0',
};

const stars = [
  [28.6, 32.2, 1.5],
  [71.6, 17.9, 1],
  [118.1, 43, 1],
  [168.3, 14.3, 1.5],
  [214.8, 35.8, 1],
  [322.2, 23.3, 1],
  [50.1, 68, 1.5],
  [243.4, 12.5, 1],
  [340.1, 60.9, 1],
] as const;

const MOON = 'M309.7 26.9A21.5 21.5 0 1 1 293.5 60.1A18.5 18.5 0 1 0 309.7 26.9Z';

/** Hills under the sun or the moon, twice as wide as high. */
export function HomePicture({ isDay }: { isDay: boolean }) {
  const colors = isDay ? day : night;
  const id = `sky-${useId().replace(/\W/g, '')}`;
  return (
    <SVGExt width="100%" height="100%" viewBox="0 0 358 179" preserveAspectRatio="xMinYMid slice">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          {colors.sky.map((color, index) => (
            <Stop key={color} offset={[0, 0.55, 1][index]} stopColor={color} />
          ))}
        </LinearGradient>
      </Defs>
      <Rect width={358} height={179} fill={`url(#${id})`} />
      {/* The customer's tier stands in the right corner, so the sun goes to the left. */}
      <G transform="translate(358 0) scale(-1 1)">
        {!isDay &&
          stars.map(([x, y, radius]) => (
            <Circle key={x} cx={x} cy={y} r={radius} fill="#FFFFFF" fillOpacity={0.6} />
          ))}
        <Circle cx={311.5} cy={48.3} r={33.3} fill={colors.halo} fillOpacity={0.14} />
        {isDay ? (
          <Circle cx={311.5} cy={48.3} r={21.5} fill="#EBCF9C" />
        ) : (
          <Path d={MOON} fill="#F1E3C8" />
        )}
        {hills.map((outline, index) => (
          <Path key={outline} d={outline} fill={colors.hills[index]} />
        ))}
      </G>
    </SVGExt>
  );
}
