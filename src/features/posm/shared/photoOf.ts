/** The address of a folder alone is the service's way to say that there is no photo. */
export const photoOf = ({ image_url }: { image_url?: string | null }) =>
  image_url && !image_url.endsWith('/') ? image_url : null;
