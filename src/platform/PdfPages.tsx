import {
  type MouseEvent,
  type UIEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { getDocument, type PDFPageProxy } from 'unpdf/pdfjs';

import { pageInView } from './pageInView';
import type { PdfViewProps } from './PdfView.types';

// The browser's half of `PdfView`. With its library it is larger than most areas: load it with import() only.

type PdfPagesProps = Omit<PdfViewProps, 'uri' | 'headers' | 'cache'> & { content: Uint8Array };

/** Makes the small print of an A4 page readable on a phone. */
const ZOOM = 2.5;
/** Across a drawn page. */
const MOST_PIXELS = 2000;

/** A browser that shrinks a canvas to less than half drops thin strokes, so a page is drawn for the room it has. */
const pixelsFor = (room: number) => Math.min(MOST_PIXELS, room * Math.max(2, devicePixelRatio));

export default function PdfPages({ ref, content, onLoad, onPageChange, onError }: PdfPagesProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const [current, setCurrent] = useState(1);
  const [zoom, setZoom] = useState(1);
  const list = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({
    goToLastPage: () => list.current?.scrollTo({ top: list.current.scrollHeight }),
  }));

  const fail = useEffectEvent((error: unknown) => onError?.(error));
  useEffect(() => {
    // The library takes the bytes away from whoever gives them.
    const task = getDocument({ data: content.slice() });
    task.promise
      .then(async (file) => {
        const numbers = Array.from({ length: file.numPages }, (_, index) => index + 1);
        setPages(await Promise.all(numbers.map(async (number) => file.getPage(number))));
      })
      .catch((error: unknown) => {
        if (!task.destroyed) fail(error);
      });
    return () => void task.destroy();
  }, [content]);

  const count = pages.length;
  const reportLoad = useEffectEvent(() => onLoad?.(count));
  const reportPage = useEffectEvent(() => onPageChange?.(current, count));
  useEffect(() => {
    if (count > 0) reportLoad();
  }, [count]);
  useEffect(() => {
    if (count > 0) reportPage();
  }, [current, count]);

  const follow = ({ currentTarget }: UIEvent<HTMLDivElement>) => {
    const tops = [...currentTarget.querySelectorAll('canvas')].map(({ offsetTop }) => offsetTop);
    setCurrent(pageInView(tops, currentTarget));
  };

  /** The point at `x` and `y` of the view stays where it is. */
  const toggleZoom = (view: HTMLDivElement, x = 0, y = 0) => {
    const next = zoom === 1 ? ZOOM : 1;
    const left = ((view.scrollLeft + x) * next) / zoom - x;
    const top = ((view.scrollTop + y) * next) / zoom - y;
    flushSync(() => setZoom(next));
    view.scrollTo({ left, top });
  };
  const zoomAtTap = ({ currentTarget, clientX, clientY, detail }: MouseEvent<HTMLDivElement>) => {
    const { left, top } = currentTarget.getBoundingClientRect();
    // A double tap counts once.
    if (detail < 2) toggleZoom(currentTarget, clientX - left, clientY - top);
  };

  return (
    <div
      ref={list}
      role="document"
      tabIndex={0}
      style={{ ...styles.list, cursor: zoom === 1 ? 'zoom-in' : 'zoom-out' }}
      onScroll={follow}
      onClick={zoomAtTap}
      onKeyDown={({ key, currentTarget }) => key === 'Enter' && toggleZoom(currentTarget)}
    >
      {pages.map((page) => (
        <Page
          key={page.pageNumber}
          page={page}
          zoom={zoom}
          isNear={Math.abs(page.pageNumber - current) <= 2}
          onError={onError}
        />
      ))}
    </div>
  );
}

interface PageProps extends Pick<PdfViewProps, 'onError'> {
  page: PDFPageProxy;
  zoom: number;
  /** Only these are drawn: a long agreement would fill a phone's memory. */
  isNear: boolean;
}

function Page({ page, zoom, isNear, onError }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');
  const { width, height } = page.getViewport({ scale: 1 });
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const sheet = canvas.current;
    if (!sheet || !isNear) return undefined;
    const room = (sheet.parentElement?.clientWidth || innerWidth) * zoom;
    const viewport = page.getViewport({ scale: pixelsFor(room) / width });
    sheet.width = viewport.width;
    sheet.height = viewport.height;
    let isWanted = true;
    const drawing = page.render({ canvas: sheet, viewport });
    drawing.promise
      .then(async () => {
        const { items } = await page.getTextContent();
        setText(items.map((item) => ('str' in item ? item.str : '')).join(' '));
      })
      .catch((error: unknown) => {
        if (isWanted) fail(error);
      });
    return () => {
      isWanted = false;
      drawing.cancel();
      sheet.width = 1;
      sheet.height = 1;
    };
  }, [page, width, zoom, isNear]);

  // What stands inside a canvas is read out in its place.
  return (
    <canvas
      ref={canvas}
      style={{ ...styles.page, width: `${zoom * 100}%`, aspectRatio: width / height }}
    >
      {text}
    </canvas>
  );
}

const styles = {
  list: { position: 'absolute', inset: 0, overflow: 'auto', background: '#8080801F' },
  page: { display: 'block', marginBottom: 8, background: 'white' },
} as const;
