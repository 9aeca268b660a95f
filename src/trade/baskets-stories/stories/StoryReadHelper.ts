import type { StoryId, StoryItem } from '@/trade/baskets-stories/store/storiesSlice';

interface StoryReadRecord {
  /** Every page has been seen, now or before. */
  read: boolean;
  count: number;
  /** Missing for a story that wasn't in the list. */
  pages?: { pageId: StoryId; read: boolean }[];
}

type Subscriber = (isAllRead: boolean) => void;

/** Which pages of which story have been seen. The store's stories stay as the server sent them. */
class ReadHelper {
  private readonly readData = new Map<StoryId, StoryReadRecord>();
  private readonly callBacksMap = new Map<StoryId, Subscriber[]>();
  private known?: readonly StoryItem[];

  /** More than one screen shows the stories: what was seen of a list stays seen until another one arrives. */
  init(stories: readonly StoryItem[]) {
    if (stories === this.known) return;
    this.known = stories;
    this.readData.clear();
    for (const { id, read, count, stories: pages = [] } of stories) {
      const record = {
        read,
        count,
        pages: pages.map((page) => ({ pageId: page.id, read: page.read })),
      };
      // What was seen to its end begins again at its first page.
      if (this.isAllPagesRead(record)) this.unreadAll(record);
      this.readData.set(id, record);
    }
  }

  getReadData(storyId: StoryId): StoryReadRecord {
    const record = this.readData.get(storyId) ?? { read: false, count: 0 };
    this.readData.set(storyId, record);
    return record;
  }

  isAllPagesRead({ pages = [] }: StoryReadRecord) {
    return pages.every(({ read }) => read);
  }

  /** Answers how to end it. */
  subscribe(subscriber: Subscriber, storyId: StoryId) {
    const subscribers = (id: StoryId) => this.callBacksMap.get(id) ?? [];
    this.callBacksMap.set(storyId, [...subscribers(storyId), subscriber]);
    return () => {
      const others = subscribers(storyId).filter((one) => one !== subscriber);
      this.callBacksMap.set(storyId, others);
    };
  }

  updateRead(storyId: StoryId, pageId: StoryId) {
    const record = this.getReadData(storyId);
    const page = record.pages?.find((one) => one.pageId === pageId);
    if (page) page.read = true;
    const isAllRead = page !== undefined && this.isAllPagesRead(record);
    record.read ||= isAllRead;
    for (const tell of this.callBacksMap.get(storyId) ?? []) tell(isAllRead);
  }

  /** Everything after this page counts as unseen again. */
  invalidateRead(storyId: StoryId, position: number) {
    for (const page of this.getReadData(storyId).pages?.slice(position + 1) ?? [])
      page.read = false;
  }

  /** Where the story goes on; nothing for one that wasn't in the list. */
  getNextPageIndex(storyId: StoryId): number | undefined {
    const record = this.getReadData(storyId);
    if (!record.pages) return undefined;
    const next = record.pages.findIndex(({ read }) => !read);
    if (next >= 0) return next;
    this.unreadAll(record);
    return 0;
  }

  private unreadAll({ pages = [] }: StoryReadRecord) {
    for (const page of pages) page.read = false;
  }
}

export const StoryReadHelper = new ReadHelper();
