import { Interpolate, type Values } from '@/localisation/interpolate';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface FieldTextProps {
  text: string;
  values?: Values;
  onLinkPress?: () => void;
  linkTestID?: string;
}

/** The words of a field's label or help, with the figure in bold and maybe a link. */
export function FieldText({ text, values, onLinkPress, linkTestID }: FieldTextProps) {
  const components = {
    ValueText: <ZUITextView variant="Caption1-Semi" />,
    Link: (
      <ZUITextView
        role="link"
        variant="Label-Bolder-Lg"
        color="B07"
        testID={linkTestID}
        onPress={onLinkPress}
      />
    ),
  };
  return <Interpolate str={text} values={values} components={components} />;
}
