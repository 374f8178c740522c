interface Drawn {
  props?: { accessibilityLabel?: string };
  children?: unknown[] | null;
}

/** What can be read on the screen, a line a text, and what a screen reader says in brackets. */
export const onScreen = (tree: unknown): string => `On the screen:\n${linesOf(tree).join("\n")}`;

function linesOf(tree: unknown): string[] {
  if (Array.isArray(tree)) {
    const text = tree.filter(part => typeof part === "string").join("");
    return [...(text ? [text] : []), ...tree.filter(part => typeof part !== "string").flatMap(linesOf)];
  }
  const { props, children } = (tree ?? {}) as Drawn;
  return [
    ...(props?.accessibilityLabel ? [`[${props.accessibilityLabel}]`] : []),
    ...linesOf(children ?? []),
  ];
}
