import type { ViewStyle } from 'react-native';

import { fonts as families, neutrals } from './tokens';

const ramps = {
  B: {
    1: '#738ab7',
    2: '#516fa2',
    3: '#33599c',
    4: '#112d63',
    5: '#0a1f3d',
    6: '#092663',
    7: '#0a1b3b',
    8: '#041534',
    9: '#0b1f3d',
    10: '#091E39',
    25: '#183e8c',
  },
  BT: {
    1: '#f0f2fe',
    2: '#a8c0f0',
    3: '#85a7ea',
    4: '#628de4',
    5: '#3f74de',
    6: '#235dd1',
    7: '#183e8c',
    8: '#ABC0F0',
    9: '#0F2552',
    99: '#9AB6FF',
  },
  A: {
    1: '#ead9bf',
    2: '#dfc6a0',
    3: '#d5b380',
    4: '#caa060',
    5: '#a2804d',
    6: '#79603a',
    7: '#514026',
  },
  AT: {
    1: '#f5ede0',
    2: '#ebdac2',
    3: '#dbbf94',
    4: '#b8873d',
    5: '#8a652e',
    6: '#6b4f24',
    7: '#4d3819',
  },
  R: {
    1: '#fdadaf',
    2: '#fc8487',
    3: '#fb5b5f',
    4: '#fa3336',
    5: '#c8282c',
    6: '#961e21',
    7: '#641416',
  },
  RT: {
    1: '#fed7d9',
    2: '#fc9c9f',
    3: '#fb7478',
    4: '#f91018',
    5: '#db060d',
    6: '#b3050a',
    7: '#8b0408',
  },
  Y: {
    1: '#ffe8b1',
    2: '#ffdc8b',
    3: '#ffd164',
    4: '#ffc53d',
    5: '#cc9e31',
    6: '#997625',
    7: '#664f18',
  },
  YT: {
    1: '#fff9eb',
    2: '#ffedc2',
    3: '#ffe099',
    4: '#ffbc1f',
    5: '#f5ab00',
    6: '#cc8f00',
    7: '#a37200',
  },
  G: {
    1: '#cbedb4',
    2: '#b2e58e',
    3: '#98dc69',
    4: '#7ed343',
    5: '#65a936',
    6: '#4c7f28',
    7: '#32541b',
  },
  GT: {
    1: '#e8f7de',
    2: '#d2efbd',
    3: '#a5e07b',
    4: '#6ec62f',
    5: '#5ba527',
    6: '#49841f',
    7: '#376317',
  },
  S: {
    1: '#b2e8f9',
    2: '#8cdcf6',
    3: '#65d1f3',
    4: '#3fc5f0',
    5: '#329ec0',
    6: '#267690',
    7: '#194f60',
  },
  ST: {
    1: '#ecf9fe',
    2: '#d9f3fc',
    3: '#7ad6f5',
    4: '#1bb9ee',
    5: '#10a0d1',
    6: '#0d83ab',
    7: '#0a6685',
    extra: '#fc9ea1',
  },
  V: {
    1: '#e1ccf7',
    2: '#d1b2f3',
    3: '#c299ef',
    4: '#b37feb',
    5: '#8f66bc',
    6: '#6b4c8d',
    7: '#48335e',
    8: '#7E73E8',
  },
  VT: {
    1: '#f5edfc',
    2: '#e0caf7',
    3: '#cba7f1',
    4: '#a160e6',
    5: '#8c3de1',
    6: '#7721d4',
    7: '#641cb0',
  },
  F: {
    0: '#fde3d5',
    1: '#f7e1d6',
    2: '#eec4ac',
    3: '#dd8959',
    4: '#d56b30',
    5: '#aa5626',
    6: '#80401d',
    7: '#552b13',
  },
  FT: {
    1: '#eab699',
    2: '#e39d78',
    3: '#d97945',
    4: '#ba5a26',
    5: '#984a1f',
    6: '#773918',
    7: '#663115',
  },
  N: neutrals.light,
  O: { 4: '#FF8D4E', 8: '#EF6A6E', 9: '#F5F5F5' },
  OT: { 1: '#ffe4d6' },
  I: { 1: '#E3EAF0', 4: '#24405A', 5: '#1D3348', 6: '#162636', 7: '#0E1A24' },
  DN: { 7: '#616161', 8: '#BAC3D7' },
};

export const spacing = {
  none: 0,
  xxxxs: 2,
  xxxs: 4,
  xxs: 8,
  xs: 12,
  s: 16,
  m: 20,
  l: 24,
  xl: 28,
  xxl: 32,
  xxxl: 36,
  xxxxl: 40,
  xxxxxl: 44,
};

export const radius = { none: 0, s: 4, m: 8, l: 12, xl: 16, xxl: 24, xxxl: 32, max: 128 };

/** Face to weight, to carry a text's weight over to another family. */
export const fontMapping: Record<string, keyof typeof families.primary> = {
  'Montserrat-Regular': 'regular',
  'Montserrat-Medium': 'medium',
  'Montserrat-SemiBold': 'semiBold',
  'Montserrat-Bold': 'bold',
};

/** The palette of the older screens. Newer ones take their colours from `useTheme`. */
export const theme = {
  colors: {
    ...ramps,
    primary: { 1: ramps.B[4], 2: ramps.A[4], 3: ramps.N[1] },
    secondary: {
      1: ramps.R[4],
      2: ramps.Y[4],
      3: ramps.G[1],
      4: ramps.S[4],
      5: ramps.V[4],
      6: ramps.F[4],
    },
  },
  spacing,
  radius,
  fonts: { primary: families.primary, secondary: families.secondary },
};

type SpacingName = keyof typeof spacing;
type RadiusName = keyof typeof radius;

/** Resolves references such as "B.3"; any other colour comes back as it is. */
export function getColor(reference: string): string {
  const [ramp, step] = reference.split('.');
  if (!ramp || !step) return reference;
  const colors: Record<string, Record<string, string>> = theme.colors;
  const color = colors[ramp]?.[step];
  if (color === undefined) throw new Error(`${reference} is not a valid color.`);
  return color;
}

/** "-s" is minus the step `s`. */
function getStep<Name extends string>(
  scale: Record<Name, number>,
  value: number | Name | `-${Name}`,
) {
  if (typeof value !== 'string') return value;
  return value.startsWith('-') ? -scale[value.slice(1) as Name] : scale[value as Name];
}

export const getSpacing = (value: number | SpacingName | `-${SpacingName}`) =>
  getStep(spacing, value);
export const getRadius = (value: number | RadiusName | `-${RadiusName}`) => getStep(radius, value);

/** Resolves the colour and appends the opacity to its six digits. */
export function colorWithOpacity(reference: string, opacity?: number): string {
  const color = getColor(reference);
  if (opacity === undefined || !(opacity >= 0 && opacity <= 1)) return color;
  const alpha = Math.ceil(opacity * 255);
  return color + alpha.toString(16).padStart(2, '0');
}

type SpacedProperty = Extract<keyof ViewStyle, `${'margin' | 'padding'}${string}` | 'gap'>;

/** One style a spacing step, each setting all the given properties. */
export function createSpacingStyle(...properties: SpacedProperty[]) {
  const steps = Object.entries(spacing).map(([name, value]) => [
    name,
    Object.fromEntries(properties.map((property) => [property, value])),
  ]);
  return Object.fromEntries(steps) as Record<SpacingName, ViewStyle>;
}

export const BaseStyles = {
  flex1: { flex: 1 },
  flexRow: { flexDirection: 'row' },
  flexShrink1: { flexShrink: 1 },
  flexGrow1: { flexGrow: 1 },
  justifyBetween: { justifyContent: 'space-between' },
  justifyAround: { justifyContent: 'space-around' },
  justifyEvenly: { justifyContent: 'space-evenly' },
  justifyCenter: { justifyContent: 'center' },
  justifyStart: { justifyContent: 'flex-start' },
  justifyEnd: { justifyContent: 'flex-end' },
  alignCenter: { alignItems: 'center' },
  fullSize: { width: '100%', height: '100%' },
  margin: createSpacingStyle('margin'),
  marginHorizontal: createSpacingStyle('marginHorizontal'),
  marginTop: createSpacingStyle('marginTop'),
  marginBottom: createSpacingStyle('marginBottom'),
  padding: createSpacingStyle('padding'),
  paddingTop: createSpacingStyle('paddingTop'),
} satisfies Record<string, ViewStyle | Record<SpacingName, ViewStyle>>;
