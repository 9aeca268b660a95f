import { button, buttonStyle } from './myInfo';

/**
 * Opens the app at one of its paths: in a browser at its address there, on a phone by a link of its own, since the
 * phone doesn't know this host as the app's.
 */
export const appButton = (text: string, path: string, app: string) =>
  `${buttonStyle}${button(text, app + path)}
<script>
  for (const link of document.querySelectorAll('a[role=button]'))
    if (/Android|iPhone|iPad/.test(navigator.userAgent)) link.href = 'ovra:/' + ${JSON.stringify(path)};
</script>`;
