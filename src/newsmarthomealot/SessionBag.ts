/** What camera and gateway screens hand one another outside their parameters. It ends with the script. */
export const SessionBag: {
  /** "2" while the cloud smart home is open: the camera SDK is told from which side a camera is added. */
  usedType?: string;
} = {};
