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

// The pressed button has the focus. When a dialog that opens takes it, the browser's React Native would end the press.

let held = false;

for (const type of ["pointerdown", "pointerup", "pointercancel"] as const)
  window.addEventListener(
    type,
    ({ button }) => {
      held = type === "pointerdown" && button === 0;
    },
    true,
  );

window.addEventListener(
  "blur",
  event => {
    if (held && event.target !== window) event.stopPropagation();
  },
  true,
);

// A long touch opens no menu on a phone's screens, which would end the press as well.
window.addEventListener(
  "contextmenu",
  event => {
    if (!held) return;
    event.preventDefault();
    event.stopPropagation();
  },
  true,
);
