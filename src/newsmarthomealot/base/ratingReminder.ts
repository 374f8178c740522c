import { LocalStore, stored } from "../../common/LocalStore";
import { events } from "../../host/events";

/** When the resident last closed the question for a rating, in milliseconds; null once they have given one. */
const KEY = "closeTime";

const TWO_DAYS = 48 * 3600 * 1000;

/** A rating that the resident has put off is asked for again two days later. */
export const ratingReminder = {
  putOff(): void {
    LocalStore.saveData(KEY, Date.now());
  },

  end(): void {
    LocalStore.saveData(KEY, null);
  },

  /** Puts the question if it is due. */
  remind(): void {
    LocalStore.inquireData<number>(KEY, value => {
      const closed = stored(value);
      if (closed === null || Date.now() - closed < TWO_DAYS) return;
      events.emit("kNotify_nativePush", { aiotMT: "MsgCustomerFeedback_001" });
      ratingReminder.putOff();
    });
  },
};
