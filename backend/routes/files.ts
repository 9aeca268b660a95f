import { writeDocument } from '@backend/pages/document';
import { drawPicture } from '@backend/pages/picture';
import { playerOf } from '@backend/pages/player';
import { drawScene } from '@backend/pages/scene';
import { sitePage, titleOf } from '@backend/pages/site';
import { supportChatPage } from '@backend/pages/supportChat';
import { type Call, service } from '@backend/http/service';

const { get } = service('web');

const file = (content: string, type: string) =>
  new Response(content, { headers: { 'content-type': type, 'cache-control': 'max-age=3600' } });

get(
  '/media/{{name}}',
  ({ path: { name } }) =>
    file(name.startsWith('scene-') ? drawScene(name) : drawPicture(name), 'image/svg+xml'),
  { open: true },
);

get(
  '/documents/{{name}}',
  ({ path }) => file(writeDocument(titleOf(path.name)), 'application/pdf'),
  { open: true },
);

get('/embed/{{code}}', ({ path, query }) => playerOf(path.code, Number(query.start) || 0), {
  open: true,
});

get('/pages/support-chat', () => supportChatPage(), { open: true });

const visit = (name: string, { query, web }: Pick<Call, 'query' | 'web'>) =>
  sitePage({
    name,
    language: query.language === 'zh' || name.endsWith('-zh') ? 'zh' : 'en',
    web,
  });

get('/pages/{{name}}', (call) => visit(call.path.name, call), { open: true });
get('/pages/magazine/{{slug}}', (call) => visit(`magazine/${call.path.slug}`, call), {
  open: true,
});
