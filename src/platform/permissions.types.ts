/** "addPhoto" allows saving a picture to the photo library, but not reading it. */
export type PermissionName = 'camera' | 'photoLibrary' | 'addPhoto' | 'notifications' | 'tracking';

/**
 * "denied": not decided yet, the system may still ask. "blocked": refused for good, only the system's settings can
 * change it. "limited": allowed for some pictures only.
 */
export type PermissionStatus = 'granted' | 'limited' | 'denied' | 'blocked';

export type Permissions = {
  check: (name: PermissionName) => Promise<PermissionStatus>;
  request: (name: PermissionName) => Promise<PermissionStatus>;
  /** Opens the app's page in the system's settings. */
  openSettings: () => Promise<void>;
};
