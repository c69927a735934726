/** The gallery is only for browsers. */
export const openGallery = (): boolean => false;
