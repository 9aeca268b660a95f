/*
 * Holds the four drawings of the QR guide and the list that ties each to its step and text. PHONE
 * and CODE are shared by several drawings and use one set of coordinates, so moving either shifts
 * it against the details drawn for it.
 */
import { createDrawing } from '@/assets/vectors/createDrawing';

/**
 * The outer shape spans 72 to 128 across and the inner one 76 to 124, which leaves a rim of 4 at
 * the sides.
 */
const PHONE = [
  ['M79 30h42a7 7 0 0 1 7 7v92a7 7 0 0 1-7 7H79a7 7 0 0 1-7-7V37a7 7 0 0 1 7-7z', 'primaryPrimary'],
  [
    'M79 37h42a3 3 0 0 1 3 3v86a3 3 0 0 1-3 3H79a3 3 0 0 1-3-3V40a3 3 0 0 1 3-3z',
    'materialSurfaceBright',
  ],
] as const;
const CODE = [
  ['M88 60h8v8h-8zM104 60h8v8h-8zM88 76h8v8h-8z', 'primaryPrimary', 2.5],
  ['M103 75h4v4h-4zM109 75h4v4h-4zM106 78h4v4h-4zM103 81h4v4h-4zM109 81h4v4h-4z', 'primaryPrimary'],
] as const;
const DISC = [148, 56, 13] as const;

const Download = createDrawing(DISC, [
  ...PHONE,
  ...CODE,
  ['M100 96v13m-5-5 5 5 5-5M91 116h18', 'primaryPrimary', 2.5],
]);
const Scan = createDrawing(DISC, [
  ...PHONE,
  ['M84 74v-8h8M108 66h8v8M116 90v8h-8M92 98h-8v-8', 'primaryPrimary', 2.5],
  ['M86 82h28', 'primaryOutlineVariant', 2.5],
]);
/**
 * CODE comes after the square it lies on, which spans 81 to 119.
 */
const Album = createDrawing(DISC, [
  ...PHONE,
  [
    'M81 42h18v10H81zM101 42h18v10h-18zM81 92h18v15H81zM101 92h18v15h-18zM81 109h18v15H81zM101 109h18v15h-18z',
    'primaryContainerHigh',
  ],
  ['M81 54h38v36H81z', 'primaryContainerLow'],
  ...CODE,
]);
const Send = createDrawing(DISC, [
  ...PHONE,
  ['M100 50a15 15 0 1 0 0 30 15 15 0 0 0 0-30z', 'primaryContainerHigh'],
  ['M93 65l5 5 9-10', 'primaryPrimary', 3],
  ['M86 92h28M92 100h16', 'primaryOutlineVariant', 3],
  ['M86 117h28', 'primaryPrimary', 9],
]);

/**
 * The constant types let the guide use guideTextKey as a key of its texts.
 */
export const qrGuideConfig = [
  { step: 1, guideTextKey: 'guide_one_text', image: Download, small: false },
  { step: 2, guideTextKey: 'guide_two_text', image: Scan, small: true },
  { step: 3, guideTextKey: 'guide_three_text', image: Album, small: false },
  { step: 4, guideTextKey: 'guide_four_text', image: Send, small: false },
] as const;
