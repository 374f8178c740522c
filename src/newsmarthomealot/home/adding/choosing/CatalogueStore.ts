import { makeStore } from "../../../../common/makeStore";
import { type DeviceCatalogueEntry, deviceCatalogue } from "../deviceCatalogue";

/** By their numbers. The first takes the kinds marked `hot`, whatever their own. */
export const categories = [
  "热门推荐",
  "智能中控",
  "电能管理",
  "智能照明",
  "智能安防",
  "休闲娱乐",
  "环境健康",
  "智能家电",
];

export const hotSearches = ["智能网关", "人体红外传感器", "WiFi智能门锁", "WiFi万能遥控器"];

/** What the catalogue shows: the kinds of a category, or those that a search finds by name. */
export class CatalogueStore {
  category = 0;
  isSearching = false;
  searchWord = "";
  found: DeviceCatalogueEntry[] = [];
  /** The text in the search field has been looked for in vain. */
  hasNoMatch = false;

  constructor() {
    makeStore(this, { ref: ["found"] });
  }

  get shownKinds(): DeviceCatalogueEntry[] {
    const { category } = this;
    return deviceCatalogue.filter(kind =>
      category === 0 ? kind.hot : Number(kind.categoryType) === category,
    );
  }

  choose(category: number): void {
    this.category = category;
  }

  openSearch(): void {
    this.isSearching = true;
  }

  closeSearch(): void {
    this.type("");
    this.found = [];
    this.isSearching = false;
  }

  type(text: string): void {
    this.searchWord = text;
    this.hasNoMatch = false;
  }

  search(): void {
    if (!this.searchWord) return;
    const text = this.searchWord.trim();
    this.found = deviceCatalogue.filter(({ deviceName }) => deviceName.includes(text));
    this.hasNoMatch = this.found.length === 0;
  }
}
