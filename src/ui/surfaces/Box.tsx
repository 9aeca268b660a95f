import type { Ref } from 'react';
import { type DimensionValue, View, type ViewProps, type ViewStyle } from 'react-native';

import { getColor, getRadius, getSpacing } from '@/ui/theme/appTheme';

const JUSTIFY_CONTENT = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  between: 'space-between',
  around: 'space-around',
  evenly: 'space-evenly',
} as const;

const ALIGN_CONTENT = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  between: 'space-between',
  around: 'space-around',
  stretch: 'stretch',
} as const;

const ALIGN_ITEMS = {
  start: 'flex-start',
  end: 'flex-end',
  center: 'center',
  baseline: 'baseline',
  stretch: 'stretch',
} as const;

const ALIGN_SELF = { ...ALIGN_ITEMS, auto: 'auto' } as const;

const plain = <Value,>(value: Value) => value;

/** Each short input with its style property and the way to its value. */
const inputs = {
  direction: ['flexDirection', plain<'row' | 'column'>],
  wrap: ['flexWrap', plain<'wrap' | 'nowrap'>],
  justify: ['justifyContent', (name: keyof typeof JUSTIFY_CONTENT) => JUSTIFY_CONTENT[name]],
  content: ['alignContent', (name: keyof typeof ALIGN_CONTENT) => ALIGN_CONTENT[name]],
  items: ['alignItems', (name: keyof typeof ALIGN_ITEMS) => ALIGN_ITEMS[name]],
  self: ['alignSelf', (name: keyof typeof ALIGN_SELF) => ALIGN_SELF[name]],
  flex: ['flex', plain<number>],
  grow: ['flexGrow', plain<number>],
  shrink: ['flexShrink', plain<number>],
  gap: ['gap', getSpacing],
  m: ['margin', getSpacing],
  mt: ['marginTop', getSpacing],
  mb: ['marginBottom', getSpacing],
  ml: ['marginLeft', getSpacing],
  mr: ['marginRight', getSpacing],
  mx: ['marginHorizontal', getSpacing],
  my: ['marginVertical', getSpacing],
  p: ['padding', getSpacing],
  pt: ['paddingTop', getSpacing],
  pb: ['paddingBottom', getSpacing],
  pl: ['paddingLeft', getSpacing],
  pr: ['paddingRight', getSpacing],
  px: ['paddingHorizontal', getSpacing],
  py: ['paddingVertical', getSpacing],
  w: ['width', plain<DimensionValue>],
  h: ['height', plain<DimensionValue>],
  minH: ['minHeight', plain<DimensionValue>],
  bg: ['backgroundColor', getColor],
  rounded: ['borderRadius', getRadius],
  roundedBL: ['borderBottomLeftRadius', getRadius],
  roundedBR: ['borderBottomRightRadius', getRadius],
} satisfies Record<string, [keyof ViewStyle, (value: never) => unknown]>;

type Inputs = typeof inputs;
type BoxLayout = { [Name in keyof Inputs]?: Parameters<Inputs[Name][1]>[0] };
type BoxProps = BoxLayout & ViewProps;

/** Splits the short inputs from those of the view, and makes a style of them. */
function useBoxStyles({ style, ...props }: BoxProps) {
  const layout: Record<string, unknown> = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    const input = name in inputs ? inputs[name as keyof Inputs] : undefined;
    if (!input) rest[name] = value;
    else if (value !== undefined)
      layout[input[0]] = (input[1] as (value: unknown) => unknown)(value);
  }
  return { style: [layout as ViewStyle, style], rest: rest as ViewProps };
}

/** A view that is laid out by short inputs, for the older screens. */
export function Box({ children, ref, ...props }: BoxProps & { ref?: Ref<View> }) {
  const { style, rest } = useBoxStyles(props);
  return (
    <View {...rest} ref={ref} style={style}>
      {children}
    </View>
  );
}
