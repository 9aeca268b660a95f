const star = (x: number) =>
  `<path transform="translate(${x} 19) scale(1.4)" d="M14 0l4.2 8.8 9.6 1.3-7 6.7 1.7 9.6L14 21.8l-8.5 4.6 1.7-9.6-7-6.7 9.6-1.3z"/>`;

/**
 * Stands in for a review site's badge: what customers say, in stars. It names no site and no figure, reads the same in
 * every language, and has no ground of its own, since it stands on light and on dark cards.
 */
export const REVIEW_BADGE = `<svg xmlns="http://www.w3.org/2000/svg" width="295" height="95" viewBox="0 0 295 95">
<path d="M14 2h267a12 12 0 0112 12v50a12 12 0 01-12 12H66L48 92V76H14A12 12 0 012 64V14A12 12 0 0114 2z" fill="none" stroke="#CAA060" stroke-width="2" stroke-linejoin="round"/>
<g fill="#CAA060">${[24, 76, 128, 180, 232].map(star).join('')}</g>
</svg>`;
