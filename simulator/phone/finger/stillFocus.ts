// A dialog that closes gives the focus back. The browser would scroll there, and stop a page that is just being turned.

const takeFocus = HTMLElement.prototype.focus;

HTMLElement.prototype.focus = function (options) {
  takeFocus.call(this, { ...options, preventScroll: true });
};
