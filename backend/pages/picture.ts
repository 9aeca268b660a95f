import { random } from '@backend/world/core/random';

const palette = ['#2352D1', '#B8873D', '#5B4BC4', '#1692B8', '#D56B30', '#112D63'];

/** Drawn on a field of 24 × 24, as strokes. */
const drawings: Record<string, string> = {
  core: 'M4 20V12m5 8V7m5 13v-6m5 6V4',
  income:
    'M12 3v18M16.5 7.5C15.5 6 14 5.5 12 5.5c-2.5 0-4.5 1-4.5 3s2 3 4.5 3.5 4.5 1.5 4.5 3.5-2 3-4.5 3c-2 0-3.5-.5-4.5-2',
  reit: 'M5 21V5l8-2v18m0-12h6v12M3 21h18M8 8h2m-2 4h2m-2 4h2m6-3h1m-1 4h1',
  theme: 'M12 3l2.5 6.5L21 12l-6.5 2.5L12 21l-2.5-6.5L3 12l6.5-2.5z',
  custom: 'M4 7h9m4 0h3M4 17h3m4 0h9M15 5v4M9 15v4',
  protected: 'M12 3l8 3v6c0 5-3.5 8-8 9-4.5-1-8-4-8-9V6zM8.5 12l2.5 2.5 4.5-5',
  cash: 'M3 7h18v10H3zM12 10a2 2 0 100 4 2 2 0 000-4M6 12h.01M18 12h.01',
  locked: 'M6 11h12v9H6zM8.5 11V8a3.5 3.5 0 017 0v3M12 14.5v2',
};

const colorOf = (name: string) => palette[Math.floor(random(0, name) * palette.length)] ?? '';

const strokes = (path: string, color: string) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * A picture for any file name: "portfolio-core.svg" is a drawing ("-tile" and "-wide" put it on a
 * ground), everything else shows the first letters of its name.
 */
export function drawPicture(file: string): string {
  const [kind = '', subject = kind, form] = file.replace(/\.\w+$/, '').split('-');
  const isWide = form === 'wide';
  const size = isWide
    ? 'width="320" height="180" viewBox="-12 -3 48 27"'
    : 'width="96" height="96" viewBox="-6 -6 36 36"';
  const ground = (color: string) =>
    isWide
      ? `<path d="M-12-3h48v27h-48z" fill="${color}"/>`
      : `<rect x="-6" y="-6" width="36" height="36" rx="9" fill="${color}"/>`;

  const drawing = kind === 'portfolio' ? drawings[subject] : undefined;
  const color = colorOf(subject);
  const letters = subject.replace(/\W/g, '').slice(0, 3).toUpperCase();
  const content = drawing
    ? (form ? ground(color) : '') + strokes(drawing, form ? '#FFFFFF' : color)
    : `${ground(color)}<text x="12" y="16" text-anchor="middle" font-family="sans-serif" font-weight="600" font-size="11" fill="#FFFFFF">${letters}</text>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}>${content}</svg>`;
}
