import { useEffect, useRef, useState } from 'react';

import { lengthAsSent } from './brokenRecords';
import { type Load, type LoadOptions, useLoad } from './useLoad';

/** Where the server says whether more follows, `done` is told so. */
export type PageLoader<Item> = (
  done: (items: readonly Item[], hasMore?: boolean) => void,
  failed: () => void,
  place: Place<Item>,
) => unknown;

interface Place<Item> {
  /** From 0 */
  page: number;
  /** The row that the page follows, for servers that take a cursor. */
  last?: Item;
}

interface PagedListOptions<Item> extends LoadOptions {
  /** A shorter page is the last. */
  pageSize: number;
  /** New rows push others on to the next page; these are shown once. */
  keyOf: (item: Item) => string | number;
}

/** What it shares with `Load` is said of the first page; a refresh goes back to that alone. */
export interface PagedList<Item> extends Omit<Load, 'data'> {
  items: Item[];
  hasMore: boolean;
  isLoadingMore: boolean;
  /** The list's footer says so. `retry` asks for that page again, `loadMore` doesn't. */
  hasMoreFailed: boolean;
  /** For `onEndReached`. However often it is called, a page is asked for once. */
  loadMore: () => void;
}

interface Page<Item> {
  items: readonly Item[];
  hasMore: boolean;
}

interface LaterPages<Item> {
  /** The first page that these follow. */
  after: Page<Item> | undefined;
  pages: Page<Item>[];
  status: 'idle' | 'loading' | 'failed';
}

/** A list that loads as far as it is scrolled. */
export function usePagedList<Item>(
  loader: PageLoader<Item>,
  { pageSize, keyOf, ...options }: PagedListOptions<Item>,
): PagedList<Item> {
  const loadPage = (place: Place<Item>, done: (page: Page<Item>) => void, failed: () => void) =>
    loader(
      (items, hasMore) => {
        if (Array.isArray(items))
          done({ items, hasMore: hasMore ?? lengthAsSent(items) >= pageSize });
        else failed();
      },
      failed,
      place,
    );
  const { data: first, ...load } = useLoad<Page<Item>>(
    (done, failed) => loadPage({ page: 0 }, done, failed),
    options,
  );

  const none: LaterPages<Item> = { after: first, pages: [], status: 'idle' };
  const [stored, setLater] = useState(none);
  if (stored.after !== first) setLater(none);
  const { pages, status } = stored.after === first ? stored : none;

  const latestLoadPage = useRef(loadPage);
  useEffect(() => {
    latestLoadPage.current = loadPage;
  });
  useEffect(() => {
    if (status !== 'loading') return;
    let isWanted = true;
    const settle = (outcome: Partial<LaterPages<Item>>) => {
      if (isWanted) setLater((now) => (now.after === first ? { ...now, ...outcome } : now));
    };
    latestLoadPage.current(
      { page: pages.length + 1, last: (pages.at(-1) ?? first)?.items.at(-1) },
      (page) => settle({ pages: [...pages, page], status: 'idle' }),
      () => settle({ status: 'failed' }),
    );
    return () => {
      isWanted = false;
    };
  }, [first, pages, status]);

  const all = first ? [first, ...pages] : [];
  const hasMore = all.at(-1)?.hasMore ?? false;
  const askIf = (expected: LaterPages<Item>['status']) =>
    setLater((now) =>
      now.status === expected && (now.pages.at(-1) ?? now.after)?.hasMore
        ? { ...now, status: 'loading' }
        : now,
    );
  const rows = all.flatMap(({ items }) => items);

  return {
    ...load,
    items: [...new Map(rows.map((item) => [keyOf(item), item])).values()],
    hasMore,
    isLoadingMore: status === 'loading',
    hasMoreFailed: status === 'failed',
    loadMore: () => askIf('idle'),
    retry: () => (status === 'failed' ? askIf('failed') : load.retry()),
  };
}
