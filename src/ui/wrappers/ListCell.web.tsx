import {
  type FocusEventHandler,
  type ReactElement,
  startTransition,
  useLayoutEffect,
  useRef,
} from 'react';
import {
  InteractionManager,
  type LayoutChangeEvent,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewProps,
} from 'react-native';

// By itself, a list waits until the browser is idle to draw more rows. While somebody turns the wheel, it never is.
InteractionManager.setDeadline(16);

// Only lists wait for interactions. React may draw their rows little by little, with frames in between.
const runLater = InteractionManager.runAfterInteractions.bind(InteractionManager);
InteractionManager.runAfterInteractions = (task) =>
  runLater(() => startTransition(task as () => void));

interface ListCellProps extends ViewProps {
  cellKey: string;
  /** Keeps the row that has the focus from being dropped. */
  onFocusCapture?: FocusEventHandler;
}

/** Headers and footers, of the list or of a section, and what an empty list shows. */
const isBeside = (key: string) => /^\$(header|empty|footer)$|:(header|footer)$/.test(key);

const listeners = new WeakMap<Element, () => void>();
let observer: ResizeObserver | undefined;

const getObserver = () =>
  (observer ??= new ResizeObserver((entries) => {
    for (const { target } of entries) listeners.get(target)?.();
  }));

/** Tells now, and whenever the box changes its size. */
function watchSize(box: HTMLElement, tell: () => void) {
  listeners.set(box, tell);
  getObserver().observe(box);
  return () => getObserver().unobserve(box);
}

/**
 * The box around a row, whose place the list asks for. A plain view would find it out by walking up the whole page,
 * twice, for each row that scrolls into sight.
 */
export function ListCell({ cellKey, style, onFocusCapture, onLayout, children }: ListCellProps) {
  const cell = useRef<View>(null);
  useLayoutEffect(() => {
    const element = cell.current as unknown as HTMLElement | null;
    if (!element || !onLayout) return undefined;
    return watchSize(element, () => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = element;
      onLayout({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
  }, [onLayout]);
  return (
    <View
      ref={cell}
      role={isBeside(cellKey) ? undefined : 'listitem'}
      style={style}
      {...{ onFocusCapture }}
    >
      {children}
    </View>
  );
}

/** Stands among the rows, and tells how large all of them are together. */
function ContentSize({ onChange }: { onChange: (width: number, height: number) => void }) {
  const place = useRef<View>(null);
  useLayoutEffect(() => {
    const content = (place.current as unknown as HTMLElement | null)?.parentElement;
    if (!content) return undefined;
    return watchSize(content, () => onChange(content.offsetWidth, content.offsetHeight));
  }, [onChange]);
  return <View ref={place} style={styles.unseen} />;
}

interface AroundRowsProps extends ScrollViewProps {
  /** By a row's key. */
  getSection?: (key: string) => string;
}

/** The library draws headers, rows and footers side by side. Only the rows are lists, one for each section. */
function AroundRows({
  children,
  getSection = () => 'rows',
  onContentSizeChange,
  ...rest
}: AroundRowsProps) {
  const { gap } = StyleSheet.flatten(rest.contentContainerStyle) ?? {};
  const parts: { key: string; rows?: ReactElement[]; cell?: ReactElement }[] = [];
  for (const cell of children as ReactElement[]) {
    const key = cell.key ?? '';
    const last = parts.at(-1);
    // What stands for rows out of sight belongs to those before it.
    const section = key.startsWith('$') ? last?.rows && last.key : getSection(key);
    if (isBeside(key) || section === undefined) parts.push({ key, cell });
    else if (last?.rows && last.key === section) last.rows.push(cell);
    else parts.push({ key: section, rows: [cell] });
  }
  return (
    // Where the page scrolls instead, the list is as long as its rows. Switched off, it would hold a finger fast.
    <ScrollView {...rest} scrollEnabled>
      {parts.map(
        ({ key, rows, cell }) =>
          cell ?? (
            <View key={key} role="list" style={gap === undefined ? styles.rows : styles.spaced}>
              {rows}
            </View>
          ),
      )}
      {onContentSizeChange && <ContentSize onChange={onContentSizeChange} />}
    </ScrollView>
  );
}
export const renderAroundRows = (props: ScrollViewProps) => <AroundRows {...props} />;

const sectionOf = (key: string) => key.slice(0, key.lastIndexOf(':'));
export const renderAroundSections = (props: ScrollViewProps) => (
  <AroundRows {...props} getSection={sectionOf} />
);

/** The rows' places are measured from the top of the header. */
const styles = StyleSheet.create({
  // A browser places another row among blocks in a third of the time that it takes in a column.
  rows: { display: 'block' as 'flex', position: 'static' },
  spaced: { display: 'contents', position: 'static' },
  unseen: { display: 'none' },
});
