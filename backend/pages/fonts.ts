import { readFileSync } from 'node:fs';

/** A page has none of the app's fonts, whether it stands in a frame or in a browser of its own. */
export const fontFaces = `
  @font-face { font-family: Montserrat; font-weight: 100 900; src: url(/web/fonts/montserrat.woff2); }
  @font-face { font-family: PT Serif; src: url(/web/fonts/pt-serif.woff2); }`;

const files: Record<string, string> = {
  'montserrat.woff2': '@fontsource-variable/montserrat/files/montserrat-latin-wght-normal.woff2',
  'pt-serif.woff2': '@fontsource/pt-serif/files/pt-serif-latin-400-normal.woff2',
};

export function fontFile(name: string): Response | undefined {
  const source = files[name];
  if (!source) return undefined;
  return new Response(new Uint8Array(readFileSync(require.resolve(source))), {
    headers: { 'content-type': 'font/woff2', 'cache-control': 'max-age=86400' },
  });
}
