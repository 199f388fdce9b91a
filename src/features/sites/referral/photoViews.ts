/** The three views that all premises are photographed in; further photos have no caption. */
export const photoViews = ['Bên trái', 'Chính diện', 'Bên phải'];

/** What is to be seen on a photo: the service keeps the left side last, and further photos before the three views. */
export const viewOf = (images: readonly string[], page: number) => photoViews[images.length - 1 - page];
