/** A browser keeps its pictures itself. */
export const forgetPictures = async () => {};
