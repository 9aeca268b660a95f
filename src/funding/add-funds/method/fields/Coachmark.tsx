/*
 * Puts a hint under its children, shown or hidden through state that a parent reaches by ref. The
 * wrapper around the children measures their middle, and CoachmarkView passes it to both slots so
 * that an arrow can line up with it.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { ValueOf } from '@/constants/valueOf';

const CoachmarkPosition = { TOP: 'top', BOTTOM: 'bottom' } as const;
type CoachmarkPosition = ValueOf<typeof CoachmarkPosition>;

type Slot = (place: { x: number; position: CoachmarkPosition }) => ReactNode;

interface Slots {
  renderArrow?: Slot;
  renderContent?: Slot;
}

export interface CoachmarkHandle {
  show: () => void;
  hide: () => void;
}

interface CoachmarkProps extends Slots {
  autoShow?: boolean;
  ref?: Ref<CoachmarkHandle>;
  children: ReactNode;
}

/** A hint right under its child. It takes room of its own, so it scrolls with the page and covers nothing. */
export function Coachmark({ autoShow = false, ref, children, ...slots }: CoachmarkProps) {
  // autoShow is only the starting value; changing it later does nothing.
  const [isShown, setShown] = useState(autoShow);
  // Stays 0 until the first layout. A child at 20 that is 100 wide then gives 20 + 50 = 70.
  const [x, setX] = useState(0);
  useImperativeHandle(ref, () => ({ show: () => setShown(true), hide: () => setShown(false) }));
  return (
    <>
      <View onLayout={({ nativeEvent: { layout } }) => setX(layout.x + layout.width / 2)}>
        {children}
      </View>
      {isShown && <CoachmarkView {...slots} x={x} position={CoachmarkPosition.BOTTOM} />}
    </>
  );
}

interface CoachmarkViewProps extends Slots {
  /** The middle of what it points at. */
  x: number;
  position?: CoachmarkPosition;
}

function CoachmarkView({
  x,
  position = CoachmarkPosition.TOP,
  renderArrow,
  renderContent,
}: CoachmarkViewProps) {
  // Mounted anew at each show, so the fade plays each time.
  return (
    <Animated.View entering={FadeIn}>
      {renderArrow?.({ x, position })}
      {renderContent?.({ x, position })}
    </Animated.View>
  );
}
