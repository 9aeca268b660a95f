import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { AnimatedRipple } from '@/ui/press/AnimatedRipple';

import { useKeypadLabels } from './labels';
import { deleteStroke, testIDs } from './numpadKeys';

const REPEAT_EVERY = 200;

interface ButtonRendererProps {
  /** The key's value. */
  item: string;
  stringHandler: (key: string) => void;
  /** Leaves out the point. */
  disableDecimal?: boolean;
  style: StyleProp<ViewStyle>;
  /** The key's drawing. */
  children: ReactNode;
}

/** A key of a keypad. */
export function ButtonRenderer({ disableDecimal = false, ...props }: ButtonRendererProps) {
  if (props.item === deleteStroke) return <DeleteKey {...props} />;
  return disableDecimal && props.item === '.' ? null : <CharacterKey {...props} />;
}

type KeyProps = Omit<ButtonRendererProps, 'disableDecimal'>;

function CharacterKey({ item, stringHandler, style, children }: KeyProps) {
  const { pointKey } = useKeypadLabels();
  return (
    <AnimatedRipple
      role="button"
      aria-label={item === '.' ? pointKey : item}
      testID={testIDs.CELL + item}
      throttleTime={0}
      style={style}
      onPress={() => stringHandler(item)}
      // Without one, a finger that stays too long would still write.
      onLongPress={() => {}}
    >
      {children}
    </AnimatedRipple>
  );
}

/** Deletes as soon as it is touched, and goes on while it is held. */
function DeleteKey({ item, stringHandler, style, children }: KeyProps) {
  const { deleteKey } = useKeypadLabels();
  const [isLongPressed, setLongPressed] = useState(false);
  const hasDeleted = useRef(false);
  const handleRepeatedDelete = useEffectEvent(() => stringHandler(item));

  useEffect(() => {
    if (!isLongPressed) return;
    const timer = setInterval(() => handleRepeatedDelete(), REPEAT_EVERY);
    return () => clearInterval(timer);
  }, [isLongPressed]);

  const startLongPress = () => {
    hasDeleted.current = false;
    setLongPressed(true);
    stringHandler(item);
  };
  const endLongPress = () => setLongPressed(false);

  return (
    <AnimatedRipple
      role="button"
      aria-label={deleteKey}
      testID={testIDs.CELL + item}
      throttleTime={0}
      style={style}
      onPressIn={() => {
        hasDeleted.current = true;
        stringHandler(item);
      }}
      // Screen readers press without touching.
      onPress={() => {
        if (!hasDeleted.current) stringHandler(item);
        hasDeleted.current = false;
      }}
      onLongPress={startLongPress}
      onPressOut={endLongPress}
    >
      {children}
    </AnimatedRipple>
  );
}
