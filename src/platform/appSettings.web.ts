/** No page may open its browser's settings: the user finds them beside the address. */
export const openAppSettings = async () => {};
