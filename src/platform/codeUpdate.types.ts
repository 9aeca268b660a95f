interface Progress {
  setIsCodePushChecking: (isChecking: boolean) => void;
  /** The app can't be used before the update is there. */
  setIsMandatoryUpdate: (isMandatory: boolean) => void;
  setIsCodePushChecked: (isChecked: boolean) => void;
}

/**
 * Fetches an update over the air for the app's next start. One that the app can't do without starts it afresh at once,
 * if the answer comes before anybody can have begun to use the app.
 */
export type InstallCodeUpdate = (progress: Progress) => Promise<void>;
