/** How far a mouse moves before it drags, and the share of a page after which the next one comes. */
const DRAG = 8;
const TURN = 0.2;
/** By then a smooth scroll has ended, in milliseconds. */
const SMOOTH = 500;

let press: { x: number; y: number; target: Element } | undefined;
let drag: { pages: HTMLElement; from: number } | undefined;

/** A mouse turns pages that lie side by side, as a finger does. */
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
    const pages = Math.abs(x) > Math.abs(y) ? pagesAround(press.target) : undefined;
    if (!pages) {
      press = undefined;
      return;
    }
    pages.style.scrollSnapType = "none";
    drag = { pages, from: pages.scrollLeft };
  }
  drag.pages.scrollLeft = drag.from - x;
});

window.addEventListener("pointerup", () => {
  press = undefined;
  if (!drag) return;
  const { pages, from } = drag;
  drag = undefined;
  const moved = (pages.scrollLeft - from) / pages.clientWidth;
  const turned = Math.abs(moved) > TURN ? Math.sign(moved) : 0;
  pages.scroll({ left: from + turned * pages.clientWidth, behavior: "smooth" });
  setTimeout(() => (pages.style.scrollSnapType = ""), SMOOTH);
  // What lay under the mouse has not been tapped.
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener("click", ignore, { capture: true, once: true });
  setTimeout(() => window.removeEventListener("click", ignore, { capture: true }));
});

function pagesAround(target: Element): HTMLElement | undefined {
  for (let at: Element | null = target; at; at = at.parentElement)
    if (at instanceof HTMLElement && getComputedStyle(at).scrollSnapType.startsWith("x")) return at;
  return undefined;
}
