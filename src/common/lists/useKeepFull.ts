import { useEffect, useState } from "react";
import type { FlatListProps } from "react-native";
import type { PagedList } from "./PagedList";

type Measures = Required<Pick<FlatListProps<object>, "onLayout" | "onContentSizeChange">>;

/** Loads on while the rows don't fill the screen: the phone's lists ask for more only when they are scrolled. */
export function useKeepFull(list: Pick<PagedList<object>, "listDataSource" | "loadMore">): Measures {
  const [fill] = useState(() => new Fill());
  useEffect(() => fill.check(list));
  return {
    onLayout({ nativeEvent }) {
      fill.view = nativeEvent.layout.height;
      fill.check(list);
    },
    onContentSizeChange(_, height) {
      fill.content = height;
      fill.rows = list.listDataSource.length;
      fill.check(list);
    },
  };
}

class Fill {
  view = 0;
  content = 0;
  /** How many rows were measured. Others may have come since. */
  rows = 0;

  check({ listDataSource, loadMore }: Parameters<typeof useKeepFull>[0]): void {
    const isMeasured = this.view > 0 && this.rows > 0 && this.rows === listDataSource.length;
    if (isMeasured && this.content <= this.view) loadMore();
  }
}
