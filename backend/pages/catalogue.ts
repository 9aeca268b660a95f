import { random } from '@backend/world/core/random';

import { drawLine } from './lettering';

const ratingColors = ['#006F68', '#006F68', '#8A652E', '#B92F27', '#B92F27'];

/** A rating from 1, in the colour of its risk. */
export const drawRating = (rating: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="28" height="28" viewBox="0 0 28 28">
<rect width="28" height="28" rx="6" fill="${ratingColors[rating - 1] ?? '#42506B'}"/>
<text x="14" y="19.5" text-anchor="middle" font-family="sans-serif" font-weight="600" font-size="15" fill="#FFFFFF">${rating}</text>
</svg>`;

/** A name in capitals, as flat as the line that it stands in. */
export const drawLogo = (name: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="136" height="16" viewBox="0 0 136 16">${drawLine(name.toUpperCase(), 0, 15.5, { face: 'serif', size: 21, color: '#183E8C' })}</svg>`;

/** Sky and hills, all dark enough for white text. */
const colors = [
  ['#112D63', '#183E8C', '#0B1F3D'],
  ['#3B3391', '#2E2873', '#221D57'],
  ['#14566D', '#0F4558', '#0B3443'],
  ['#6B4F24', '#573F1B', '#423014'],
];

/** What the words about a portfolio stand on; each name has its own. */
export function drawGround(name: string): string {
  const [sky, hill, front] = colors[Math.floor(random(0, name) * colors.length)] ?? [];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="336" height="432" viewBox="0 0 336 432">
<path d="M0 0h336v432H0z" fill="${sky}"/>
<path d="M0 250q84-60 168-14t168-24v220H0z" fill="${hill}"/>
<path d="M0 316q112-46 196-10t140-12v138H0z" fill="${front}"/>
</svg>`;
}
