// A browser clicks whatever lies under a lifted finger, even a dialog that has opened there during the press.

let touched: Node | undefined;

window.addEventListener(
  "pointerdown",
  ({ pointerType, target }) => {
    touched = pointerType === "touch" && target instanceof Node ? target : undefined;
  },
  true,
);

window.addEventListener(
  "click",
  event => {
    const target = event.target as Node;
    if (touched?.isConnected && !target.contains(touched) && !touched.contains(target))
      event.stopPropagation();
  },
  true,
);
