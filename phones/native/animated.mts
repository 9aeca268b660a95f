/*
 * Plays animations without drawing them: a started one waits in `running` until `later` writes its
 * target value and calls back, or until it is stopped. Values are kept by node tag and callbacks
 * by animation id, and one object answers under both module names.
 */
import type { Device } from '../device.mts';
import type { Answers } from '../modules.mts';

interface Animation {
  frames?: number[];
  toValue: number;
  iterations?: number;
}
type Done = (result: { finished: boolean; value: number; offset: number }) => void;

/** Animations of React Native itself: each comes to its end in its time, and nothing is drawn on the way. */
export function animated({ later }: Device): Record<string, Answers> {
  const values = new Map<number, number>();
  const running = new Map<number, Done>();
  // The callback is dropped once called, so whichever of the timer and `stopAnimation` comes
  // second finds nothing to call.
  const finish = (id: number, isFinished: boolean, value = 0) => {
    running.get(id)?.({ finished: isFinished, value, offset: 0 });
    running.delete(id);
  };
  const module: Answers = {
    getValue: (tag: number, done: (value: number) => void) => done(values.get(tag) ?? 0),
    setAnimatedNodeValue: (tag: number, value: number) => void values.set(tag, value),
    startAnimatingNode: (
      id: number,
      tag: number,
      { frames, toValue, iterations }: Animation,
      done: Done,
    ) => {
      // An endless animation has no end to report: its callback isn't kept, and stopping it calls
      // nothing.
      if (iterations === -1) return;
      running.set(id, done);
      // A frame counts as 16, so 30 frames end after 480; without frames the end comes after 300.
      later(
        () => {
          values.set(tag, toValue);
          finish(id, true, toValue);
        },
        frames ? frames.length * 16 : 300,
      );
    },
    stopAnimation: (id: number) => finish(id, false),
  };
  return { NativeAnimatedModule: module, NativeAnimatedTurboModule: module };
}
