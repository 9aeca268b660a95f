interface Progress {
  setIsCodePushChecking: (isChecking: boolean) => void;
  /** The app can't be used before the update is there. */
  setIsMandatoryUpdate: (isMandatory: boolean) => void;
  setIsCodePushChecked: (isChecked: boolean) => void;
}

/**
 * Installs an update over the air that the app can't do without, and starts the app afresh with it. The phone fetches
 * others by itself, for the next start.
 */
export type InstallCodeUpdate = (progress: Progress) => Promise<void>;
