import { Path } from 'react-native-svg';

import type { IconComponent } from './createIcon';
import { SVGExt } from './SVGExt';

const SQUARE = 'M.33.83h29.33v29.33H.33Z';

/** A filled square with a sign cut out of it. */
const createCounterIcon = (sign: string): IconComponent =>
  function CounterIcon({ color = '#263159', ...rest }) {
    return (
      <SVGExt width={30} height={31} viewBox="0 0 30 31" {...rest}>
        <Path d={SQUARE + sign} fill={color} fillRule="evenodd" />
      </SVGExt>
    );
  };

export const ic_minus = createCounterIcon('M8.33 13.83h13.33v3.33H8.33Z');
export const ic_plus = createCounterIcon('M8.33 13.83h5v-5h3.33v5h5v3.33h-5v5h-3.33v-5h-5Z');
