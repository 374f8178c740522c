/**
 * Hands each request to the simulated phone, looked up at every call.
 */
export const takePhoto = () => globalThis.simulatedPhone.takePhoto();
export const choosePhotos = (most: number) => globalThis.simulatedPhone.choosePhotos(most);
export const requestStorage = () => globalThis.simulatedPhone.storagePermission();
