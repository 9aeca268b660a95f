export interface FillingPictureProps {
  uri: string;
  onLoad: () => void;
  onError: (message: string) => void;
}
