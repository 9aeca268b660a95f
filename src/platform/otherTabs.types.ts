/** The other pages of this browser that show the app. */
export interface OtherTabs {
  tell: (text: string) => void;
  listen: (hear: (text: string) => void) => void;
}
