/*
 * Holds the six fields of the technology theme, each a caption key with a picture that is built
 * once, when the module loads. ThemeTextCard turns the captions into a bulleted list in this
 * order, so moving an entry changes what customers read. `as const` keeps each caption a literal,
 * which lets it index the translated texts with type checking. An entry therefore needs a caption
 * key that exists there.
 */
import { createDrawing } from '@/assets/vectors/createDrawing';

/**
 * Gives the top, left and right faces of a cube, with (x, y) as the rearmost corner of the top.
 * The top is a rhombus 36 wide and 20 high, and the sides add 21 below it, so `cube(100, 44)`
 * spans 82 to 118 across and 44 to 85 down. The three faces meet at (x, y + 20); for `cube(72,
 * 94)` that is (72, 114), where a corner of the linking triangle also lies. The faces share their
 * edges exactly, so an offset changed in one has to be changed in its neighbours.
 */
const cube = (x: number, y: number) =>
  [
    [`M${x} ${y}l18 10-18 10-18-10z`, 'B08'],
    [`M${x - 18} ${y + 10}l18 10v21l-18-10z`, 'primaryPrimary'],
    [`M${x + 18} ${y + 10}l-18 10v21l18-10z`, 'primaryOnContainer'],
  ] as const;

/** The parts of Hong Kong's technology theme, each with the key of its caption. */
export const SUB_THEMES = [
  {
    caption: 'blockchain_caption',
    // Three linked blocks
    picture: createDrawing(
      [140, 58, 15],
      [
        ['M100 68L72 114h56z', 'primaryOnContainer', 3],
        ...cube(100, 44),
        ...cube(72, 94),
        ...cube(128, 94),
      ],
    ),
  },
  {
    caption: 'robotics_and_ai_caption',
    // A factory's arm
    picture: createDrawing(
      [134, 104, 13],
      [
        ['M82 128L68 86', 'primaryPrimary', 15],
        ['M68 86l46-28', 'B08', 12],
        ['M114 58l15 16m-9 12l1-9 16-5 7 7', 'primaryOnContainer', 5],
        ['M68 86v.1M114 58v.1', 'primaryOnContainer', 17],
        ['M68 86v.1M114 58v.1', 'primaryContainerLow', 5],
        ['M62 140v-8a8 8 0 0 1 8-8h26a8 8 0 0 1 8 8v8z', 'primaryOnContainer'],
      ],
    ),
  },
  {
    caption: 'fintech_caption',
    // A phone and a card
    picture: createDrawing(
      [136, 60, 16],
      [
        [
          'M74 46h34a8 8 0 0 1 8 8v76a8 8 0 0 1-8 8H74a8 8 0 0 1-8-8V54a8 8 0 0 1 8-8z',
          'primaryOnContainer',
        ],
        ['M72 56h38v70H72z', 'B08'],
        ['M78 86l8-9 7 5 11-14', 'primaryContainerLow', 3],
        [
          'M101 94h44a5 5 0 0 1 5 5v26a5 5 0 0 1-5 5h-44a5 5 0 0 1-5-5V99a5 5 0 0 1 5-5z',
          'primaryPrimary',
        ],
        ['M96 101h54v6H96zM103 119h14v4h-14z', 'primaryContainerLow'],
      ],
    ),
  },
  {
    caption: 'cloud_computing_caption',
    // A cloud over a server
    picture: createDrawing(
      [136, 56, 16],
      [
        ['M100 100v20', 'primaryOnContainer', 4],
        ['M72 102a18 18 0 0 1-2-36 27 27 0 0 1 52-1 19 19 0 1 1 8 37z', 'B08'],
        ['M100 92V72m-9 8l9-9 9 9', 'primaryContainerLow', 4],
        ['M78 126h44', 'primaryOnContainer', 20],
        ['M80 126h.1M89 126h.1M104 126h16', 'primaryContainerLow', 4],
      ],
    ),
  },
  {
    caption: 'e_Sports_caption',
    // A game controller
    picture: createDrawing(
      [136, 58, 16],
      [
        ['M100 78V66q0-12-14-12t-14-10', 'primaryOnContainer', 3],
        ['M100 76h24c15 0 21 14 24 38 2 17-15 21-23 8l-6-9h-19z', 'primaryPrimary'],
        ['M100 76H76c-15 0-21 14-24 38-2 17 15 21 23 8l6-9h19z', 'B08'],
        ['M69 95h16m-8-8v16', 'primaryContainerLow', 5],
        ['M118 99v.1M129 91v.1', 'primaryContainerLow', 8],
      ],
    ),
  },
  {
    caption: 'next_generation_internet_caption',
    // A mast that sends
    picture: createDrawing(
      [100, 70, 13],
      [
        ['M86 140l14-68 14 68M91 118h18', 'primaryOnContainer', 5],
        ['M82 54a24 24 0 0 0 0 32M118 54a24 24 0 0 1 0 32', 'primaryPrimary', 5],
        ['M71 45a39 39 0 0 0 0 50M129 45a39 39 0 0 1 0 50', 'B08', 5],
      ],
    ),
  },
] as const;
