import Svg, { Path, type SvgProps } from 'react-native-svg';

const createChevron = (outline: string) =>
  function Chevron({ color = '#3D56F0', ...rest }: SvgProps) {
    return (
      <Svg width={6} height={10} viewBox="0 0 6 10" fill="none" {...rest}>
        <Path
          d={outline}
          stroke={color}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    );
  };

export const ic_chevron_left_forecast = createChevron('M5 1 1 5l4 4');
export const ic_chevron_right_forecast = createChevron('m1 1 4 4-4 4');
