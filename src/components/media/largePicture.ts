/** A product's first picture in the size that is kept for detail pages. */
export const largePicture = (images: readonly string[] | null | undefined) => ({
  uri: images?.[0]?.replace('.jpg', '_l.jpg'),
});
