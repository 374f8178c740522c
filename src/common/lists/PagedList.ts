import { makeAutoObservable, observableShallow, runInAction } from "mobx";
import { LoadMoreStatus } from "./LoadMoreStatus";

/** Loads a page; nothing when that failed. The loader tells the resident about a failure itself. */
type Loader<T> = (page: number) => Promise<T[] | undefined>;

/**
 * The state of a list that arrives page by page. Each request keeps its page, and a new first page voids every reply
 * that is still on its way, so refreshing while a further page loads never mixes the two.
 */
export class PagedList<T extends object> {
  listDataSource: T[] = [];
  /** Page 1 is being loaded again, over what is shown. */
  refreshing = false;
  /** The last page was full, so another may follow. */
  haveMoreData = false;
  /** A further page is on its way. */
  isLoadingData = false;
  /** A first page has been asked for and not been answered yet. */
  loadingFirst = false;
  /** The first page didn't arrive when it was last asked for. */
  hasFailed = false;

  private round = 0;

  constructor(
    private readonly load: Loader<T>,
    readonly pageNum = 10,
  ) {
    makeAutoObservable<this, "load" | "round">(
      this,
      { load: false, round: false, listDataSource: observableShallow },
      { autoBind: true },
    );
  }

  /** The page that comes next. After a removal the later rows have moved up, so it may be one that was loaded. */
  get pageIndex(): number {
    return Math.floor(this.listDataSource.length / this.pageNum) + 1;
  }

  get footer(): string {
    if (this.listDataSource.length === 0 || this.refreshing) return LoadMoreStatus.Normal;
    return this.haveMoreData ? LoadMoreStatus.CanLoadMore : LoadMoreStatus.NoMoreData;
  }

  /** Loads page 1 in the place of everything. */
  reload(): Promise<void> {
    this.isLoadingData = false;
    this.loadingFirst = true;
    this.round += 1;
    return this.request(1);
  }

  /** The same on a resident's pull. */
  refresh(): Promise<void> {
    this.refreshing = true;
    return this.reload();
  }

  /** The end of the list has come into view. */
  async loadMore(): Promise<void> {
    if (!this.haveMoreData || this.isLoadingData || this.loadingFirst) return;
    this.isLoadingData = true;
    await this.request(this.pageIndex);
  }

  remove(belongs: (row: T) => boolean): void {
    this.listDataSource = this.listDataSource.filter(row => !belongs(row));
  }

  private async request(page: number): Promise<void> {
    const { round } = this;
    const rows = await this.load(page);
    if (round !== this.round) return;
    runInAction(() => {
      this.refreshing = false;
      this.isLoadingData = false;
      this.loadingFirst = false;
      if (page === 1) this.hasFailed = !rows;
      if (!rows) return;
      this.listDataSource = page === 1 ? rows : [...this.listDataSource, ...rows];
      this.haveMoreData = rows.length === this.pageNum;
    });
  }
}
