import { GUIDE_PICTURES_URL } from '@/config/settings';

/** Where a picture of the guides or the FAQ lies, such as `timekeeping/create/step_11`. */
export const pictureAddress = (name: string) => `${GUIDE_PICTURES_URL}/${name}.jpg`;
