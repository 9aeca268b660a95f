import { Header } from '@/ui/bars/Header';

interface HeaderMirelProps {
  title?: string;
  theme?: 'light' | 'dark';
  /** It lies over a picture. */
  isTransparent?: boolean;
  /** In place of going back one screen. */
  goBack?: () => void;
}

/** The header of articles and videos. */
export const HeaderMirel = ({ isTransparent = false, ...rest }: HeaderMirelProps) => (
  <Header {...rest} {...(isTransparent && { theme: 'dark', backgroundColor: 'transparent' })} />
);
