const star = (x: number) =>
  `<path transform="translate(${x} 34)" d="M14 0l4.2 8.8 9.6 1.3-7 6.7 1.7 9.6L14 21.8l-8.5 4.6 1.7-9.6-7-6.7 9.6-1.3z" fill="#CAA060"/>`;

/** Stands in for a review site's badge. It names no site and no figure, and reads the same in every language. */
export const REVIEW_BADGE = `<svg xmlns="http://www.w3.org/2000/svg" width="295" height="95" viewBox="0 0 295 95">
<rect width="295" height="95" rx="8" fill="#F0F2FE"/>
${[61, 97, 133, 169, 205].map(star).join('')}
</svg>`;
