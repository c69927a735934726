/** A phone draws the large title itself. */
export const LargeTitle = () => null;
