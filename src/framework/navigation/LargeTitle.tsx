/** iOS draws the large title itself; Android has the usual one in its header. */
export const LargeTitle = () => null;
