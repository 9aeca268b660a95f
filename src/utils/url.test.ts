import { getAllUrlParams } from './url';

test.each([
  ['https://video.example/watch?v=a1&t=s90', { v: 'a1', t: 's90' }],
  ['/goto/Login?next=%2Fhome%3Fa%3D1&name=Ann+Lee#top?x=1', { next: '/home?a=1', name: 'Ann Lee' }],
  [
    'https://ovra.example/?broken=%E0%A4%A&empty=&flag',
    { broken: '\uFFFD%A', empty: '', flag: '' },
  ],
  ['https://ovra.example/', {}],
])('%s', (url, params) => {
  expect(getAllUrlParams(url)).toEqual(params);
});
