import { type ComponentProps, type ComponentType, createElement } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { MovingPressable as PhonePressable, MovingView as PhoneView } from './moving';

// A browser moves by itself what its styles say, so the start does without the animation library.

const isReduced = matchMedia('(prefers-reduced-motion: reduce)').matches;
export const useReducedMotion = () => isReduced;

interface Movement {
  animationName?: Record<string, Step>;
  animationDuration?: number;
  transitionDuration?: number;
}

const known = new WeakMap<object, object>();

type Step = { transform: Record<string, string | number>[] };

/** The page's rules take a turn or a size as a text. */
const written = ({ transform, ...rest }: Step) => ({
  ...rest,
  transform: transform
    .flatMap((change) => Object.entries(change).map(([name, value]) => `${name}(${value})`))
    .join(' '),
});

/** Keyframes become a rule of the page, which is written once. */
function ruleOf(keyframes: Record<string, Step>) {
  const steps = Object.entries(keyframes).map(([name, step]) => [name, written(step)]);
  const rule =
    known.get(keyframes) ??
    StyleSheet.create({ moving: { animationKeyframes: Object.fromEntries(steps) } as object })
      .moving;
  known.set(keyframes, rule);
  return rule;
}

const milliseconds = (time: number | undefined) => time !== undefined && `${time}ms`;

function forBrowser(style: unknown): unknown {
  if (Array.isArray(style)) return style.map(forBrowser);
  if (!style || typeof style !== 'object') return style;
  if (!('animationDuration' in style || 'transitionDuration' in style)) return style;
  const { animationName, animationDuration, transitionDuration, ...rest } = style as Movement;
  return [
    animationName && ruleOf(animationName),
    {
      ...rest,
      animationDuration: milliseconds(animationDuration),
      transitionDuration: milliseconds(transitionDuration),
    },
  ];
}

const moving = <Props extends { style?: unknown }>(Surface: ComponentType<Props>) =>
  function Moving(props: Props) {
    return createElement(Surface, { ...props, style: forBrowser(props.style) });
  };

export const MovingView = moving(View as ComponentType<ComponentProps<typeof PhoneView>>);
export const MovingPressable = moving(
  Pressable as ComponentType<ComponentProps<typeof PhonePressable>>,
);
