import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { announce } from '@/platform/announce';
import { useIsInFront } from '@/ui/hooks/useIsInFront';

/** Milliseconds without a change. Nobody wants to hear each key and each step of a slider. */
const PAUSE = 300;

/** What browsers and phones have in common. */
type Part = Pick<Node, 'nodeType' | 'textContent'> & { childNodes: Iterable<Part> };
const TEXT = 3;

function wordsIn(part: Part): string {
  const parts = [...part.childNodes];
  if (parts.some(({ nodeType }) => nodeType === TEXT)) return part.textContent ?? '';
  return parts.map(wordsIn).filter(Boolean).join(' ');
}

interface AnnouncedProps {
  /** In place of the words inside. */
  text?: string;
  /** What stands here from the start is found by reading the page: only what becomes of it is news. */
  onlyChanges?: boolean;
  children?: ReactNode;
}

/** Has screen readers say what appears or changes inside, wherever the customer is on the page. */
export function Announced({ text, onlyChanges = false, children }: AnnouncedProps) {
  const box = useRef<View>(null);
  const isInFront = useIsInFront();
  const last = useRef<string>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    if (!isInFront || !box.current) return;
    const words = text ?? wordsIn(box.current as unknown as Part);
    const isNews = last.current === undefined ? !onlyChanges : words !== last.current;
    last.current = words;
    if (!isNews) return;
    clearTimeout(timer.current);
    if (words) timer.current = setTimeout(() => announce(words), PAUSE);
  });
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <View ref={box} style={styles.box}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { display: 'contents' } });
