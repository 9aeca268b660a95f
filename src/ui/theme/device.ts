import { Dimensions, Platform, useWindowDimensions } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** The widest phones. In a wider window the app stays this wide, in the middle. */
const MAX_WIDTH = 430;

const frameIn = ({ width, height }: Size): Size => ({ width: Math.min(width, MAX_WIDTH), height });

/** Size of the frame that the app is drawn in; it follows the window. */
export const useFrame = (): Size => frameIn(useWindowDimensions());

/** The same outside components. */
export const deviceUtils = {
  get width() {
    return frameIn(Dimensions.get('window')).width;
  },
  get height() {
    return frameIn(Dimensions.get('window')).height;
  },
  /** Browsers take Android's branch. */
  isAndroid: Platform.OS !== 'ios',
  isIOS: Platform.OS === 'ios',
};
