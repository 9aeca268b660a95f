import { type FocusEventHandler, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

interface ListCellProps extends ViewProps {
  /** Keeps the row that has the focus from being dropped. */
  onFocusCapture?: FocusEventHandler;
}

const listeners = new WeakMap<Element, () => void>();
let observer: ResizeObserver | undefined;

const getObserver = () =>
  (observer ??= new ResizeObserver((entries) => {
    for (const { target } of entries) listeners.get(target)?.();
  }));

/**
 * The box around a row, whose place the list asks for. A plain view would find it out by walking up the whole page,
 * twice, for each row that scrolls into sight.
 */
export function ListCell({ role, style, onFocusCapture, onLayout, children }: ListCellProps) {
  const cell = useRef<View>(null);
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement | null;
    if (!element || !onLayout) return;
    listeners.set(element, () => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      onLayout({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    getObserver().observe(element);
    return () => getObserver().unobserve(element);
  }, [onLayout]);
  return (
    <View ref={cell} role={role} style={style} {...{ onFocusCapture }}>
      {children}
    </View>
  );
}

/** For a list of nothing but rows. */
export const ListItemCell = (props: ListCellProps) => <ListCell {...props} role="listitem" />;
