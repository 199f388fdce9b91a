import type { LibraryPhoto } from './photoLibrary';

export const showsNewestPhoto = false;

/** A browser has no photo library to look through. */
export const newestPhotos = async (): Promise<LibraryPhoto[] | null> => [];
