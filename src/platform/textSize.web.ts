import type { TextStyle } from 'react-native';

/** The root's text, in pixels, where the customer hasn't chosen another size. */
const USUAL = 16;

const sizeOf = (size: number, most: number) => `min(${size / USUAL}rem, ${size * most}px)`;

/** Lets a style's sizes follow the browser's text size, up to `most` times. */
export function growText(style: unknown, most: number): unknown {
  if (Array.isArray(style)) return style.map((part) => growText(part, most));
  const { fontSize, lineHeight } = (style || {}) as TextStyle;
  if (!fontSize && !lineHeight) return style;
  return {
    ...(style as object),
    ...(fontSize && { fontSize: sizeOf(fontSize, most) }),
    ...(lineHeight && { lineHeight: sizeOf(lineHeight, most) }),
  };
}

/** A length that grows with the text in it. */
export const growLength = (length: number) => `${length / USUAL}rem`;

let scale: number | undefined;

/** How much larger than usual the customer reads text. */
export const useFontScale = () =>
  (scale ??= parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL);
