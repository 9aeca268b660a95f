import { oneOf, read } from '@backend/http/read';
import { service } from '@backend/http/service';

const { patch } = service('backend');

patch('ACCOUNT_PREFERRED_LANGUAGE', ({ customer, body }) => {
  customer.language = read(body, { language: oneOf(['EN', 'ZH_HK']) }).language;
});
