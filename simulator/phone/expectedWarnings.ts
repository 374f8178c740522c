/** What libraries say about habits of ours that are meant; everything else in the console is a fault. */
export const expectedWarnings = [
  // Parameters carry stores and callbacks; the navigation's state is never stored.
  "Non-serializable values were found in the navigation state",
  // The navigation library's own; nothing here calls it.
  "InteractionManager has been deprecated",
];
