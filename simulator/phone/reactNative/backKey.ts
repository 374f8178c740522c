type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];

/** The Android back key as screens know it: offered to the latest handler first, until one takes it. */
export const BackHandler = {
  addEventListener(_: "hardwareBackPress", handler: Handler) {
    handlers.push(handler);
    return {
      remove() {
        const place = handlers.indexOf(handler);
        if (place >= 0) handlers.splice(place, 1);
      },
    };
  },
  exitApp() {},
};

/** Presses it; answers whether anything took it. */
export const pressBackKey = (): boolean => [...handlers].reverse().some(handler => handler());
