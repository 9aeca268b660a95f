import { fontFaces } from './fonts';

const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => escapes[sign] ?? '');

/**
 * A frame doesn't say where it is, so the page does. Its links stay out of the browser's history, which belongs to
 * the app around it.
 */
const framed = `<script>
  if (parent !== window) {
    parent.postMessage({ arrivedAt: location.href, title: document.title }, '*');
    addEventListener('click', (event) => {
      const link = event.target.closest('a[href]');
      if (!link) return;
      event.preventDefault();
      location.replace(link.href);
    });
  }
</script>`;

interface Parts {
  language?: 'en' | 'zh';
  /** HTML above the title. */
  header?: string;
}

/** A page in the manner of the app. The body is HTML already. */
export function page(
  title: string,
  body: string,
  { language = 'en', header = '' }: Parts = {},
): Response {
  const html = `<!doctype html>
<html lang="${language === 'zh' ? 'zh-HK' : 'en'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${fontFaces}
  body { font: 1rem/1.6 Montserrat, sans-serif; color: #0B1F3D; background: #FAF8F4; margin: 0; }
  main { max-width: 40rem; margin: auto; padding: 1.5rem 1rem; }
  h1 { font: 400 1.75rem/1.2 'PT Serif', serif; }
  h3 { margin: 1.5rem 0 .25rem; }
  li { margin: .5rem 0; }
  input, button { font: inherit; display: block; width: 100%; box-sizing: border-box; margin: .5rem 0 1rem; padding: .75rem; border: 1px solid #6A7489; border-radius: .5rem; }
  button { color: #fff; background: #2352D1; border: 0; }
  a { color: #2352D1; }
  blockquote { margin: 1rem 0; padding-left: 1rem; border-left: 3px solid #B8873D; }
  header { box-sizing: border-box; overflow: hidden; color: #fff; background: #0B1F3D; }
  header > * { display: flex; align-items: center; gap: 1.5rem; box-sizing: border-box; padding: 0 1rem; }
  header b { font: 400 1.25rem 'PT Serif', serif; }
  header a { color: #fff; }
</style>
${header}
<main>
<h1>${escapeHtml(title)}</h1>
${body}
</main>
${framed}
</html>`;
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
