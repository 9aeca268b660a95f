import { type FocusEventHandler, type ReactElement, useLayoutEffect, useRef } from 'react';
import {
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';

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
export function ListCell({ style, onFocusCapture, onLayout, children }: ListCellProps) {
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
    <View ref={cell} role="listitem" style={style} {...{ onFocusCapture }}>
      {children}
    </View>
  );
}

/** The library draws header, rows and footer side by side. Only the rows are the list. */
function AroundRows({ children, ...rest }: ScrollViewProps) {
  const cells = children as ReactElement[];
  const find = (...keys: string[]) => cells.filter(({ key }) => keys.includes(key ?? ''));
  const around = find('$header', '$empty', '$footer');
  const rows = cells.filter((cell) => !around.includes(cell));
  return (
    <ScrollView {...rest}>
      {find('$header', '$empty')}
      {rows.length > 0 && (
        <View role="list" style={styles.rows}>
          {rows}
        </View>
      )}
      {find('$footer')}
    </ScrollView>
  );
}
export const renderAroundRows = (props: ScrollViewProps) => <AroundRows {...props} />;

/** The rows' places are measured from the top of the header. */
const styles = StyleSheet.create({ rows: { display: 'contents', position: 'static' } });
