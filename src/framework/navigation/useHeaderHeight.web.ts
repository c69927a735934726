/** In a browser, lists start below the header. The library's value becomes 0 on a covered page, and would redraw it. */
export const useHeaderHeight = () => 0;
