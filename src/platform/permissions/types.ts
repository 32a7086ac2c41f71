export type Permission = 'contacts' | 'camera' | 'location' | 'notifications' | 'storage';

/** "blocked" is a refusal for good, which only the system's settings can undo. */
export type PermissionAnswer = 'granted' | 'denied' | 'blocked';

/** Why the app asks; shown first to somebody who has refused before. */
export type Rationale = {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative?: string;
  buttonNeutral?: string;
};

export type Permissions = {
  /** The system decides whether the user sees a question. */
  ask(permission: Permission, rationale?: Rationale): Promise<PermissionAnswer>;
  /** Leads to the place where the app's permissions are changed. */
  openSettings(): void;
};
