import { writeDocument } from '@backend/pages/document';
import { page } from '@backend/pages/html';
import { drawPicture } from '@backend/pages/picture';
import { supportChatPage } from '@backend/pages/supportChat';
import { service } from '@backend/http/service';

const { get } = service('web');

/** "client-agreement-hk.pdf" → "Client agreement hk" */
function titleOf(file: string): string {
  const words = file.replace(/\.\w+$/, '').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

const file = (content: string, type: string) =>
  new Response(content, { headers: { 'content-type': type, 'cache-control': 'max-age=3600' } });

get('/media/{{name}}', ({ path }) => file(drawPicture(path.name), 'image/svg+xml'), { open: true });

get(
  '/documents/{{name}}',
  ({ path }) => file(writeDocument(titleOf(path.name)), 'application/pdf'),
  { open: true },
);

get('/pages/support-chat', () => supportChatPage(), { open: true });

get(
  '/pages/{{name}}',
  ({ path, web }) => {
    const links = ['help', 'terms-and-conditions', 'privacy-policy'].filter(
      (name) => name !== path.name,
    );
    const items = links.map(
      (name) => `<li><a href="${web(`/pages/${name}`)}">${titleOf(name)}</a>`,
    );
    return page(titleOf(path.name), `<ul>${items.join('')}</ul>`);
  },
  { open: true },
);
