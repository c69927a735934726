/** Items with their place as key: right for lists that hold no state and aren't sorted anew. */
export const withKeys = <Item>(items: readonly Item[]) =>
  items.map((item, index) => ({ key: `${index}`, item }));
