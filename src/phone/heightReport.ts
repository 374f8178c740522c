/**
 * Begins a page that comes as text, and tells the view how high its content is, whenever that changes. With a doctype a
 * page is as high as its content and not as its view. One that is made a little higher than its view would grow with it
 * without end, so there is an end.
 */
export const heightReport = `<!DOCTYPE html><script>(() => {
  let reports = 100;
  const report = () => {
    if (reports-- <= 0) return;
    const height = document.documentElement.offsetHeight;
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(String(height));
    else parent.postMessage({ height }, "*");
  };
  new ResizeObserver(report).observe(document.documentElement);
})();</script>`;

/** Hands on a height that makes sense; a page could send anything. */
export function takeHeight(told: unknown, onHeight?: (height: number) => void): void {
  const height = Number(told);
  if (height > 0 && Number.isFinite(height)) onHeight?.(height);
}
