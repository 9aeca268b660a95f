const escapes: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => escapes[sign] ?? '');

/** A page in the manner of the app. The body is HTML already. */
export function page(title: string, body: string): Response {
  const html = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
  body { font: 16px/1.5 sans-serif; color: #0B1F3D; background: #FAF8F4; max-width: 40rem; margin: auto; padding: 1.5rem; }
  h1 { font: 600 1.75rem/1.2 serif; }
  input, button { font: inherit; display: block; width: 100%; box-sizing: border-box; margin: .5rem 0 1rem; padding: .75rem; border: 1px solid #6A7489; border-radius: .5rem; }
  button { color: #fff; background: #2352D1; border: 0; }
  a { color: #2352D1; }
</style>
<h1>${escapeHtml(title)}</h1>
${body}
</html>`;
  return new Response(html, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
