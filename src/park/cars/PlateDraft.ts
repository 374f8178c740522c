import { makeStore } from "../../common/makeStore";

/** Chinese characters, full-width marks, and most marks of the keyboard. */
const notInPlates = /[\u0100-\uffff]|[!#-*,-/:-@[-`{-~]/g;

/** A plate as it is put together: the province, the city's letter, and what is typed. */
export class PlateDraft {
  province = "粤";
  city = "A";
  rest = "";
  /** Which of its first two places is being chosen. */
  open: "province" | "city" | undefined = undefined;

  constructor() {
    makeStore(this);
  }

  get text(): string {
    return (this.province + this.city + this.rest).toUpperCase();
  }

  /** The prefix of most plates in the estate's city. Whatever isn't one is passed over. */
  suggest(prefix: unknown): void {
    if (typeof prefix === "string" && prefix.length === 2) [this.province, this.city] = prefix;
  }

  toggle(): void {
    this.open = this.open ? undefined : "province";
  }

  chooseProvince(province: string): void {
    this.province = province;
    this.open = "city";
  }

  chooseCity(city: string): void {
    this.city = city;
    this.open = undefined;
  }

  write(text: string): void {
    this.rest = text.replace(notInPlates, "");
  }
}
