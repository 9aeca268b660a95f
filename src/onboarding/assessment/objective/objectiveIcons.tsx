import { Circle, G, Path } from 'react-native-svg';

import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { SVGExt } from '@/forms-charts/icons/SVGExt';
import { getColor } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

interface Lines {
  paths: readonly string[];
  box?: readonly [width: number, height: number];
  thickness?: number;
}

const ROUND = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

const plant: Lines = {
  box: [35, 40],
  paths: [
    'M17.5 28V15M9 28h17l-2.5 10h-12z',
    'M17.5 21C9 21 4 17 3 9c8 0 14 4 14.5 12z',
    'M17.5 15C18 7 24 2 32 2c-1 8-6 13-14.5 13z',
  ],
};
const house: Lines = {
  box: [40, 39],
  thickness: 1.4,
  paths: ['M2 19 20 3l18 16M7 15v21h26V15', 'M16 36V24h8v12'],
};
const parasol: Lines = {
  paths: [
    'M4 18a16 15 0 0 1 32 0z',
    'M14 18c0-7 2-12 6-15 4 3 6 8 6 15M20 18v16',
    'M4 37c10-4 22-4 32 0',
  ],
};
const suitcase: Lines = {
  paths: [
    'M7 12h26a4 4 0 0 1 4 4v15a4 4 0 0 1-4 4H7a4 4 0 0 1-4-4V16a4 4 0 0 1 4-4z',
    'M14 12V8a3 3 0 0 1 3-3h6a3 3 0 0 1 3 3v4M11 12v23M29 12v23',
  ],
};
const sparkle: Lines = {
  paths: ['M18 8c1 9 5 13 14 14-9 1-13 5-14 14-1-9-5-13-14-14 9-1 13-5 14-14z', 'M32 3v10M27 8h10'],
};

const draw = ({ paths }: Lines) => paths.map((path) => <Path key={path} d={path} />);

/** The older design shows the bare lines. */
function createLineIcon(lines: Lines): IconComponent {
  const { box: [width, height] = [40, 40], thickness = 1.5 } = lines;
  return function LineIcon({ color = getColor('BT.4'), ...rest }) {
    return (
      <SVGExt width={width} height={height} viewBox={`0 0 ${width} ${height}`} {...rest}>
        <G {...ROUND} stroke={color} strokeWidth={thickness}>
          {draw(lines)}
        </G>
      </SVGExt>
    );
  };
}

/** The newer one sets them on a disc. */
function createPicture(lines: Lines): IconComponent {
  const [width, height] = lines.box ?? [40, 40];
  return function Picture(props) {
    const { colors } = useTheme();
    return (
      <SVGExt
        width={40}
        height={40}
        viewBox={`${width / 2 - 32} ${height / 2 - 32} 64 64`}
        {...props}
      >
        <Circle cx={width / 2} cy={height / 2} r={32} fill={colors.primaryContainerLow} />
        <G {...ROUND} stroke={colors.primaryPrimary} strokeWidth={2.4}>
          {draw(lines)}
        </G>
      </SVGExt>
    );
  };
}

export const ic_grow_wealth = createLineIcon(plant);
export const ic_buy_home = createLineIcon(house);
export const ic_prepare_retirement = createLineIcon(parasol);
export const ic_saving_holiday = createLineIcon(suitcase);
export const ic_something_else = createLineIcon(sparkle);

export const objectivePictures = {
  WEALTH: createPicture(plant),
  HOME: createPicture(house),
  RETIREMENT: createPicture(parasol),
  HOLIDAY: createPicture(suitcase),
  OTHER: createPicture(sparkle),
};
