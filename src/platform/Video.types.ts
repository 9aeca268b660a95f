export interface VideoProps {
  /** Of a video file. It fills the box around it. */
  uri: string;
  /** What a screen reader calls it. */
  label: string;
  /** A video that has ended begins again. */
  isPlaying: boolean;
  /** Browsers start a video by themselves only without sound. */
  isMuted: boolean;
  /** A few times a second while it plays; both in seconds. */
  onProgress: (position: number, duration: number) => void;
  /** It has ended, or the system has stopped it. */
  onStop: () => void;
  onError: () => void;
}
