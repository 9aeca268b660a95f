import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';
import { random } from '@backend/world/core/random';

import { openBooks } from './books';
import { type Life, stepsOf } from './steps';

/** Of each customer. More of them find more. */
const { LIVES = 1 } = process.env;

const pauses = ['3 seconds', '40 seconds', '15 minutes', '5 hours', '1 day', '9 days', '1 month'];

/**
 * Lives through steps until something can't be true. A number stands for the same step whatever comes before it,
 * so any can be left out.
 */
async function live(id: string, seed: number, steps: readonly number[]) {
  const backend = createBackend({ seed, hours: seed % 2 ? 'always' : 'real' });
  const send = await logIn(backend, id);
  const story: string[] = [];
  let number = 0;
  const life: Life = {
    backend,
    id,
    app: async (key, body, options) => {
      const answer = await send(key, body, options);
      if (answer.status >= 500) problems.push(answer.body.message);
      if (body !== undefined)
        story.push(`${answer.status} ${key} ${JSON.stringify({ ...options?.path, ...body })}`);
      return answer;
    },
    pick: (name, values) => values[Math.floor(random(seed, number, name) * values.length)],
  };
  const { problems, compareEarnings, comparePages } = openBooks(life);
  // Whatever fails by itself is only reported.
  jest.spyOn(console, 'error').mockImplementation((error) => problems.push(String(error)));
  const offered = stepsOf(life);

  for (const [index, step] of steps.entries()) {
    number = step;
    const pause = life.pick('pause', pauses) ?? '';
    if (step % 2 === 0) await life.pick('step', Object.values(offered))?.(life);
    else {
      story.push(pause);
      backend.clock.advance(pause);
    }
    await compareEarnings();
    if (step % 10 === 9 || index === steps.length - 1) await comparePages();
    try {
      backend.check();
    } catch (error) {
      problems.push(String(error));
    }
    if (problems.length > 0) return { lived: steps.slice(0, index + 1), story, problems };
  }
  return { lived: steps, story, problems };
}

/** Leaves out what isn't needed for something to go wrong: half of the steps, then less and less. */
async function shorten(id: string, seed: number, life: Awaited<ReturnType<typeof live>>) {
  let shortest = life;
  for (let size = life.lived.length; size >= 1; size = Math.floor(size / 2))
    for (let from = 0; from < shortest.lived.length;) {
      const shorter = await live(id, seed, shortest.lived.toSpliced(from, size));
      if (shorter.problems.length > 0) shortest = shorter;
      else from += size;
    }
  return shortest;
}

const customers = ['mei', 'chloe', 'olivia'];
const lives = Array.from({ length: Number(LIVES) }, (_, index) => index + 1);

test.each(lives.flatMap((seed) => customers.map((id) => [id, seed] as const)))(
  'whatever %s does in life %i, the books add up',
  async (id, seed) => {
    const steps = Array.from({ length: 50 }, (_, number) => number);
    const life = await live(id, seed, steps);
    if (life.problems.length > 0) {
      const { story, problems } = await shorten(id, seed, life);
      throw new Error([...story, ...problems].join('\n'));
    }
    // A customer to whom everything is refused proves nothing.
    const refused = life.story.filter((line) => line.startsWith('4'));
    expect(refused.length).toBeLessThan(life.story.length / 2);
  },
);
