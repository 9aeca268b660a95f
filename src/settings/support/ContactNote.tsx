import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { Interpolate } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';

/** What only we can help with. The text's `link` leads to the ways of reaching us. */
export function ContactNote({ text }: { text: string }) {
  const { navigate } = useAppNavigation();
  const link = (
    <ZUITextView
      role="link"
      variant="Caption1-Reg"
      color="B07"
      onPress={() => navigate(Routes.CONTACT)}
    />
  );
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" style={{ textAlign: 'center' }}>
      <Interpolate str={text} components={{ link }} />
    </ZUITextView>
  );
}
