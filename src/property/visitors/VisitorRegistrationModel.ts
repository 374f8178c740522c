/** A visitor whom a resident has announced, as the platform keeps them. */
export interface VisitorRegistrationModel {
  id: number;
  visitorName: string;
  telephone?: string | null;
  /** Of their car. */
  plate?: string | null;
  /** The address of a photo of their face. */
  faceImage?: string | null;
  reason?: string | null;
  /** "2024-05-31 09:05:00", as the next one. */
  visitTime?: string | null;
  leaveTime?: string | null;
  /** The house that they visit. */
  unitName?: string | null;
  buildingName?: string | null;
  roomName?: string | null;
}

/** What the form is opened for. */
export const VisitorFormType = { view: 0, add: 2 } as const;
