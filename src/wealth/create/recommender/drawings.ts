import { createDrawing } from '@/assets/vectors/createDrawing';

/** A signpost with two arms. */
export const CrossRoadDrawing = createDrawing(
  [140, 58, 16],
  [
    ['M100 146V50', 'primaryOnContainer', 5],
    ['M92 60h38l12 11-12 11H92z', 'primaryPrimary'],
    ['M108 90H70l-12 11 12 11h38z', 'B08'],
  ],
);

/** A compass. */
export const IntroDrawing = createDrawing(
  [140, 56, 16],
  [
    ['M96 60a38 38 0 1 0 0 76a38 38 0 0 0 0-76z', 'primaryPrimary'],
    ['M96 67a31 31 0 1 0 0 62a31 31 0 0 0 0-62z', 'W02'],
    ['M113 81l-11 23-12-12z', 'primaryOnContainer'],
    ['M79 115l11-23 12 12z', 'B08'],
  ],
);

/** An hourglass. */
export const TimeHorizonDrawing = createDrawing(
  [140, 62, 16],
  [
    ['M74 60h44c0 20-10 29-17 38 7 9 17 18 17 38H74c0-20 10-29 17-38-7-9-17-18-17-38z', 'B08'],
    ['M83 78h26c-3 7-8 12-13 18-5-6-10-11-13-18z', 'primaryOnContainer'],
    ['M80 134c2-10 9-15 16-19 7 4 14 9 16 19z', 'primaryOnContainer'],
    ['M70 58h52M70 138h52', 'primaryPrimary', 7],
  ],
);

/** A dial. */
export const RiskDrawing = createDrawing(
  [138, 54, 15],
  [
    ['M58 124a42 42 0 0 1 84 0', 'B08', 12],
    ['M58 124a42 42 0 0 1 42-42', 'primaryPrimary', 12],
    ['M100 124l18-22', 'primaryOnContainer', 5],
    ['M100 116a8 8 0 1 0 0 16a8 8 0 0 0 0-16z', 'primaryOnContainer'],
  ],
);

/** Scales. */
export const BreakdownDrawing = createDrawing(
  [130, 92, 11],
  [
    ['M100 58v82M84 142h32M70 74l60-10', 'primaryOnContainer', 4],
    ['M54 112l16-38 16 38M114 102l16-38 16 38', 'primaryOnContainer', 1.5],
    ['M51 112h38c-2 9-9 14-19 14s-17-5-19-14z', 'primaryPrimary'],
    ['M111 102h38c-2 9-9 14-19 14s-17-5-19-14z', 'B08'],
  ],
);

/** A jar, with a coin above it. */
export const SavingsDrawing = createDrawing(
  [100, 52, 13],
  [
    [
      'M82 80h36c0 8 12 10 12 22v30a10 10 0 0 1-10 10H80a10 10 0 0 1-10-10v-30c0-12 12-14 12-22z',
      'B08',
    ],
    ['M70 112h60v20a10 10 0 0 1-10 10H80a10 10 0 0 1-10-10z', 'primaryPrimary'],
    ['M80 77h40', 'primaryOnContainer', 8],
  ],
);

/** A flag on the hill. */
export const SuccessDrawing = createDrawing(
  [66, 72, 15],
  [
    ['M92 56h52l-12 18 12 18H92z', 'primaryPrimary'],
    ['M104 74l7 7 12-14', 'primaryOnPrimary', 4],
    ['M92 52v86', 'primaryOnContainer', 5],
  ],
);

/** An umbrella. */
export const NoRiskDrawing = createDrawing(
  [142, 56, 15],
  [
    ['M96 96v36a8 8 0 0 1-16 0', 'primaryOnContainer', 4],
    ['M52 100a44 42 0 0 1 88 0z', 'primaryPrimary'],
    ['M80 100c0-20 6-34 16-42 10 8 16 22 16 42z', 'B08'],
  ],
);

/** A whole in three parts. */
export const ResultDrawing = createDrawing(
  [142, 56, 15],
  [
    ['M94 100V62a38 38 0 1 0 27 65z', 'primaryPrimary'],
    ['M99 96V58a38 38 0 0 1 38 38z', 'B08'],
    ['M101 101h36a38 38 0 0 1-11 25z', 'primaryOnContainer'],
  ],
);
