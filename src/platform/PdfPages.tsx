import {
  type UIEvent,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { getDocument, type PDFPageProxy } from 'unpdf/pdfjs';

import { pageInView } from './pageInView';
import type { PdfViewProps } from './PdfView.types';

// The browser's half of `PdfView`. With its library it is larger than most areas: load it with import() only.

type PdfPagesProps = Omit<PdfViewProps, 'uri' | 'headers' | 'cache'> & { content: Uint8Array };

/** Pixels across a drawn page: sharp on a phone, also when zoomed in a little. */
const PAGE_WIDTH = 1500;

export default function PdfPages({ ref, content, onLoad, onPageChange, onError }: PdfPagesProps) {
  const [pages, setPages] = useState<PDFPageProxy[]>([]);
  const [current, setCurrent] = useState(1);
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

  return (
    <div ref={list} role="document" tabIndex={0} style={styles.list} onScroll={follow}>
      {pages.map((page) => (
        <Page
          key={page.pageNumber}
          page={page}
          isNear={Math.abs(page.pageNumber - current) <= 2}
          onError={onError}
        />
      ))}
    </div>
  );
}

interface PageProps extends Pick<PdfViewProps, 'onError'> {
  page: PDFPageProxy;
  /** Only these are drawn: a long agreement would fill a phone's memory. */
  isNear: boolean;
}

function Page({ page, isNear, onError }: PageProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [text, setText] = useState('');
  const { width, height } = page.getViewport({ scale: 1 });
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    const sheet = canvas.current;
    if (!sheet || !isNear) return undefined;
    const viewport = page.getViewport({ scale: PAGE_WIDTH / width });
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
  }, [page, width, isNear]);

  // What stands inside a canvas is read out in its place.
  return (
    <canvas ref={canvas} style={{ ...styles.page, aspectRatio: width / height }}>
      {text}
    </canvas>
  );
}

const styles = {
  list: { position: 'absolute', inset: 0, overflowY: 'auto', background: '#8080801F' },
  page: { display: 'block', width: '100%', marginBottom: 8, background: 'white' },
} as const;
