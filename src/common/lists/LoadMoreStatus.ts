/** What stands under a paged list: nothing yet, "more can follow", or "that was all". */
export class LoadMoreStatus {
  static readonly Normal = "Normal";
  static readonly CanLoadMore = "CanLoadMore";
  static readonly NoMoreData = "NoMoreData";
}
