import { random } from '@backend/world/core/random';

const grounds = ['#1D3557', '#8C3B2A', '#5B4BC4', '#1F6F68', '#80591F', '#2352D1', '#42344C'];

/** Companies' own logos belong to them: each security gets its first letter on a colour of its own. */
export function drawTickerLogo(ticker: string): string {
  const ground = grounds[Math.floor(random(1, ticker, 'logo') * grounds.length)];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="80" height="80" viewBox="0 0 80 80">
<path d="M0 0h80v80H0z" fill="${ground}"/>
<text x="40" y="51" text-anchor="middle" font-family="Montserrat, sans-serif" font-size="32" font-weight="600" fill="#FFFFFF">${ticker.charAt(0)}</text>
</svg>`;
}
