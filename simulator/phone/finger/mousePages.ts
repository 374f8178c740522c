/** How far a mouse moves before it drags, and the share of a page after which the next one comes. */
const DRAG = 8;
const TURN = 0.2;
/** By then a smooth scroll has ended, in milliseconds. */
const SMOOTH = 500;

let press: { x: number; y: number; target: Element } | undefined;
let drag: { row: HTMLElement; from: number; pages: boolean } | undefined;

/** A mouse drags rows that are wider than the phone and turns pages that lie side by side, as a finger does. */
window.addEventListener("pointerdown", ({ pointerType, button, clientX, clientY, target }) => {
  const left = pointerType === "mouse" && button === 0 && target instanceof Element;
  press = left ? { x: clientX, y: clientY, target } : undefined;
});

window.addEventListener("pointermove", ({ clientX, clientY }) => {
  if (!press) return;
  const x = clientX - press.x;
  if (!drag) {
    const y = clientY - press.y;
    if (Math.hypot(x, y) < DRAG) return;
    const row = Math.abs(x) > Math.abs(y) ? rowAround(press.target) : undefined;
    if (!row) {
      press = undefined;
      return;
    }
    drag = { row, from: row.scrollLeft, pages: getComputedStyle(row).scrollSnapType.startsWith("x") };
    if (drag.pages) row.style.scrollSnapType = "none";
  }
  drag.row.scrollLeft = drag.from - x;
});

window.addEventListener("pointerup", () => {
  press = undefined;
  if (!drag) return;
  const { row, from, pages } = drag;
  drag = undefined;
  if (pages) {
    const moved = (row.scrollLeft - from) / row.clientWidth;
    const turned = Math.abs(moved) > TURN ? Math.sign(moved) : 0;
    row.scroll({ left: from + turned * row.clientWidth, behavior: "smooth" });
    setTimeout(() => (row.style.scrollSnapType = ""), SMOOTH);
  }
  // What lay under the mouse has not been tapped.
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener("click", ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener("click", ignore, { capture: true }));
});

function rowAround(target: Element): HTMLElement | undefined {
  for (let at: Element | null = target; at; at = at.parentElement)
    if (at instanceof HTMLElement && at.scrollWidth > at.clientWidth && scrolls(at)) return at;
  return undefined;
}

const scrolls = (element: Element): boolean =>
  ["auto", "scroll"].includes(getComputedStyle(element).overflowX);
