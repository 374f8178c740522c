/**
 * Lets the simulated phone answer the question for the camera.
 */
export const requestCamera = () => globalThis.simulatedPhone.cameraPermission();
