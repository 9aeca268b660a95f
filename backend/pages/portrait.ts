interface Look {
  skin: string;
  hair: string;
  jacket: string;
  hasLongHair?: boolean;
}

const tovar: Look = { skin: '#D9A47A', hair: '#4A2E22', jacket: '#2352D1', hasLongHair: true };
const rachel: Look = { skin: '#F0C9A4', hair: '#1D2233', jacket: '#B8873D', hasLongHair: true };
const tan: Look = { skin: '#F2D0AC', hair: '#2B1D1A', jacket: '#5B7FE0', hasLongHair: true };
const marcus: Look = { skin: '#E6B98F', hair: '#1D2233', jacket: '#112D63' };

/** Head and shoulders on a field of 96 × 96. */
const person = ({ skin, hair, jacket, hasLongHair }: Look, transform = '') =>
  `<g transform="${transform}">
${hasLongHair ? `<path d="M27 42a21 24 0 0142 0l2 24H25z" fill="${hair}"/>` : ''}
<path d="M12 120V98c0-19 14-28 36-28s36 9 36 28v22z" fill="${jacket}"/>
<path d="M38 71l10 20 10-20z" fill="#FFFFFF"/>
<path d="M42 56h12v15l-6 7-6-7z" fill="${skin}"/>
<ellipse cx="48" cy="43" rx="15" ry="18" fill="${skin}"/>
<path d="M32 43c-3-16 6-22 16-22s19 6 16 22c-2-6-4-9-8-12-6 4-16 4-21 5z" fill="${hair}"/>
<path d="M42 43v1m12-1v1m-10 8q4 3 8 0" fill="none" stroke="#1D2233" stroke-width="1.8" stroke-linecap="round"/>
</g>`;

const portraits = new Map(
  Object.entries({
    tovar: person(tovar),
    rachel: person(rachel),
    marcus: person(marcus),
    tan: person(tan),
  }),
);

const team =
  person(rachel, 'translate(-4 20) scale(.64)') +
  person(marcus, 'translate(39 20) scale(.64)') +
  person(tovar, 'translate(13 28) scale(.72)');

/** "advisor-tovar.svg" shows one colleague, any other name the team. */
export function drawPortrait(file: string): string {
  const [, key = ''] = file.split(/[-.]/);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 96 96"><path d="M0 0h96v96H0z" fill="#E4ECFC"/>${portraits.get(key) ?? team}</svg>`;
}
