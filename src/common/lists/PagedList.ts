import { runInAction } from "mobx";
import { log } from "../log";
import { makeStore } from "../makeStore";
import { LoadMoreStatus } from "./LoadMoreStatus";

/** The rows of a page. A full page means that another may follow, unless `more` tells. */
export type Page<T> = T[] | { rows: T[]; more: boolean };

/** A page, or what tells the resident that it failed: nothing where the list itself says enough. */
export type Loading<T> = Promise<Page<T> | (() => void) | undefined>;

interface Options<T> {
  /** The rows of a full page; `Infinity` for a list that arrives whole. */
  pageNum?: number;
  /** The first page brings all there is. */
  whole?: boolean;
  /**
   * Tells rows apart: one that comes again, since others were added or removed meanwhile, is held once. Rows without a
   * key all stay.
   */
  key?(row: T): unknown;
  /** A refresh that is asked for while a page is on its way is dropped. `reload` never is. */
  unhurried?: boolean;
}

/**
 * The state of a list that arrives page by page. Each request keeps its page, and a new first page voids every reply
 * that is still on its way, so refreshing while a further page loads never mixes the two.
 */
export class PagedList<T extends object> {
  listDataSource: T[] = [];
  /** Page 1 is being loaded again, over what is shown. */
  refreshing = false;
  /** Another page may follow. */
  haveMoreData = false;
  /** A further page is on its way. */
  isLoadingData = false;
  /** A first page has been asked for and not been answered yet. */
  loadingFirst = false;
  /** Only the app itself has asked for it. */
  private isQuiet = false;
  /** The first page didn't arrive when it was last asked for. */
  hasFailed = false;
  /** A further page didn't. It is asked for again when the resident wants it, and not by every scroll. */
  hasMoreFailed = false;

  readonly pageNum: number;
  private readonly key?: (row: T) => unknown;
  private readonly unhurried?: boolean;
  /** How many of the server's rows, from its first one on, are known to be held. */
  private known = 0;
  private removed = 0;
  /** The removed rows by key, each with its number among the removals. */
  private readonly removals = new Map<unknown, number>();
  private round = 0;
  /** The end came into view while the first page was being loaded anew. A list tells that once for each height. */
  private isEndSeen = false;

  constructor(
    /** Loads a page, counted from 1. */
    private readonly load: (page: number) => Loading<T>,
    { whole, pageNum = whole ? Number.POSITIVE_INFINITY : 10, key, unhurried }: Options<T> = {},
  ) {
    this.pageNum = pageNum;
    this.key = key;
    this.unhurried = unhurried;
    makeStore(this, {
      plain: ["pageNum", "load", "key", "unhurried", "known", "removed", "removals", "round", "isEndSeen"],
      shallow: ["listDataSource"],
    });
  }

  /** The resident waits for a first page. */
  get isWaiting(): boolean {
    return this.loadingFirst && !this.isQuiet;
  }

  get footer(): string {
    if (this.listDataSource.length === 0 || this.refreshing) return LoadMoreStatus.Normal;
    return this.haveMoreData ? LoadMoreStatus.CanLoadMore : LoadMoreStatus.NoMoreData;
  }

  /** Loads page 1 in the place of everything. */
  reload(): Promise<void> {
    return this.loadFirst(false);
  }

  private async loadFirst(isQuiet: boolean): Promise<void> {
    this.isQuiet = isQuiet;
    this.isLoadingData = false;
    this.hasMoreFailed = false;
    this.loadingFirst = true;
    this.round += 1;
    await this.request(1);
    if (!this.isEndSeen || this.loadingFirst) return;
    this.isEndSeen = false;
    await this.loadNext();
  }

  /** The same on a resident's pull. */
  async refresh(): Promise<void> {
    if (this.unhurried && (this.loadingFirst || this.isLoadingData)) return;
    this.refreshing = true;
    await this.reload();
  }

  /** Somebody else may have changed it. This asks quietly: what is shown stays until something newer has arrived. */
  async lookAgain(): Promise<void> {
    if (!this.isWaiting && !this.isLoadingData) await this.loadFirst(this.round > 0);
  }

  /** The end of the list has come into view. */
  async loadMore(): Promise<void> {
    this.isEndSeen = this.loadingFirst && this.listDataSource.length > 0;
    if (!this.hasMoreFailed) await this.loadNext();
  }

  /** The resident asks again for a further page that didn't arrive. */
  async retryMore(): Promise<void> {
    this.hasMoreFailed = false;
    await this.loadNext();
  }

  remove(belongs: (row: T) => boolean): void {
    for (const row of this.listDataSource.filter(belongs)) {
      this.removed += 1;
      this.removals.set(this.key?.(row), this.removed);
      // The later rows have moved up on the server, so the next page may be one that was loaded.
      this.known = Math.max(0, this.known - 1);
    }
    this.listDataSource = this.listDataSource.filter(row => !belongs(row));
  }

  /** Empties the list, and drops what is on its way. */
  clear(): void {
    this.round += 1;
    this.known = 0;
    this.listDataSource = [];
    this.haveMoreData = false;
    this.refreshing = false;
    this.isLoadingData = false;
    this.loadingFirst = false;
    this.hasFailed = false;
    this.hasMoreFailed = false;
  }

  private async loadNext(tries = 5): Promise<void> {
    if (!this.haveMoreData || this.isLoadingData || this.loadingFirst) return;
    this.isLoadingData = true;
    const { removed } = this;
    const added = await this.request(Math.floor(this.known / this.pageNum) + 1);
    if (added === undefined || (added > 0 && removed === this.removed)) return;
    // Rows that were all held add nothing to scroll to, so nobody would ask for the next ones. Nor for one that has moved
    // up to an earlier page, since another was removed meanwhile.
    if (tries > 0) await this.loadNext(tries - 1);
    else runInAction(() => (this.haveMoreData = false));
  }

  /** Answers how many rows have come on top; nothing where the page didn't arrive, or no longer counts. */
  private async request(page: number): Promise<number | undefined> {
    const { round, removed, loadingFirst: first } = this;
    const isQuiet = first && this.isQuiet;
    const answer = await this.load(page).catch(unreadable);
    if (round !== this.round) return undefined;
    const found = typeof answer === "function" ? undefined : answer;
    const { length } = this.listDataSource;
    runInAction(() => {
      this.refreshing = false;
      this.isLoadingData = false;
      this.loadingFirst = false;
      // That there is nothing stands until there is something.
      if (first) this.hasFailed = !found && (!isQuiet || this.hasFailed || length > 0);
      else this.hasMoreFailed = !found;
      if (!found) return;
      const { rows, more } = Array.isArray(found)
        ? { rows: found, more: found.length === this.pageNum }
        : found;
      if (isQuiet && more && this.known > this.pageNum) {
        // Whoever has scrolled on keeps the later rows, unless others are missing between them and the new ones.
        const joined = this.once([...rows, ...this.listDataSource], removed);
        if (joined.length < this.once(rows, removed).length + length) {
          this.listDataSource = joined;
          return;
        }
      }
      this.listDataSource = this.once(first ? rows : [...this.listDataSource, ...rows], removed);
      // Of rows that were removed meanwhile nobody knows whether the server had counted them.
      const before = page === 1 ? 0 : (page - 1) * this.pageNum;
      const gone = this.removed - removed;
      this.haveMoreData = more || (!first && gone > 0);
      // A page that another follows was full, also where its loader leaves rows out.
      this.known = gone > 0 ? Math.max(0, before - gone) : before + (more ? this.pageNum : rows.length);
    });
    if (!isQuiet && typeof answer === "function") answer();
    return found && this.listDataSource.length - length;
  }

  /** Each row once, and none that was removed after the server had been asked for it. */
  private once(rows: T[], removedBefore: number): T[] {
    const { key } = this;
    if (!key) return rows;
    const held = new Map<unknown, T>();
    for (const row of rows) {
      const name = key(row) ?? row;
      if (!held.has(name) && (this.removals.get(name) ?? 0) <= removedBefore) held.set(name, row);
    }
    return [...held.values()];
  }
}

/** A reply of another form than its loader expects is as good as none. */
function unreadable(error: unknown): undefined {
  log(`A page couldn't be read: ${error instanceof Error ? error.message : "unknown"}`);
}
