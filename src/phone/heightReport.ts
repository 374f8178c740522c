/**
 * Begins a page that comes as text, and tells the view how high its content is: at first, and when a picture has arrived
 * or a press has unfolded something. With a doctype a page is as high as its content and not as its view. One that is
 * made a little higher than its view grows along with it, so each cause gives a few reports only.
 */
export const heightReport = `<!DOCTYPE html><script>(() => {
  let reports = 0;
  const report = () => {
    // Out of sight a page may have no height yet.
    const height = document.documentElement.offsetHeight;
    if (!height || reports === 0) return;
    reports -= 1;
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(String(height));
    else parent.postMessage({ height }, "*");
  };
  const begin = () => {
    reports = 3;
    report();
  };
  begin();
  document.addEventListener("load", begin, true);
  document.addEventListener("click", begin);
  window.addEventListener("load", begin);
  new ResizeObserver(report).observe(document.documentElement);
})();</script>`;

/** Hands on a height that makes sense; a page could send anything. */
export function takeHeight(told: unknown, onHeight?: (height: number) => void): void {
  const height = Number(told);
  if (height > 0 && Number.isFinite(height)) onHeight?.(height);
}
