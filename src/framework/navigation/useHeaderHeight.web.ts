/** In a browser, lists start below the header. Its true height is 0 on a covered page, and would draw that anew. */
export const useHeaderHeight = () => 0;
