import { type DimensionValue, PixelRatio, useWindowDimensions } from 'react-native';

/** Phones enlarge text by themselves, up to its `maxFontSizeMultiplier`. */
export const growText = <Style>(style: Style, _most: number) => style;

/** A length that grows with the text in it. */
export const growLength = (length: number): DimensionValue => length * PixelRatio.getFontScale();

/** How much larger than usual the customer reads text. */
export const useFontScale = () => useWindowDimensions().fontScale;
