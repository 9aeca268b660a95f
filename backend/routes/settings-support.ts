import { listOf, oneOf, optional, read, text } from '@backend/http/read';
import { refuse } from '@backend/http/refusal';
import { service } from '@backend/http/service';

const SHORTEST = 4;
const LONGEST = 1000;

/** What customers write to the product team. Nobody answers here. */
service('backend').post('FEEDBACK', ({ body }) => {
  const { feedback, imageUrls = [] } = read(body, {
    topic: oneOf(['BUG_REPORT', 'FEATURE_ENHANCEMENT', 'NEW_IDEA']),
    feedback: text,
    imageUrls: optional(listOf(text)),
  });
  const { length } = feedback.trim();
  if (length < SHORTEST || length > LONGEST)
    throw refuse(0, `Write between ${SHORTEST} and ${LONGEST} characters.`);
  if (imageUrls.length > 1) throw refuse(0, 'Add one picture at most.');
});
