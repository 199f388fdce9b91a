/** A browser keeps its pictures itself. */
export const forgetPictures = async () => {};

export const forgetPicture = async (_address: string) => {};
