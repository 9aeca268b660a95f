// Advance widths of Montserrat in thousandths of the font size, from the blank to "~".
const regular = [
  262, 260, 373, 696, 615, 829, 669, 202, 329, 329, 386, 575, 212, 382, 212, 335, 662, 361, 568,
  564, 661, 566, 609, 589, 638, 609, 212, 212, 575, 575, 575, 567, 1033, 717, 754, 709, 826, 669,
  633, 773, 813, 302, 501, 711, 589, 955, 813, 839, 718, 839, 723, 615, 574, 792, 698, 1111, 656,
  635, 651, 318, 335, 318, 576, 500, 600, 590, 678, 563, 678, 604, 339, 685, 676, 269, 274, 598,
  269, 1061, 676, 627, 678, 678, 401, 488, 406, 672, 542, 879, 534, 542, 511, 334, 294, 334, 575,
];
const semiBold = [
  276, 278, 413, 711, 629, 860, 706, 220, 347, 348, 416, 590, 244, 385, 244, 371, 673, 381, 582,
  582, 679, 584, 627, 608, 652, 627, 244, 244, 590, 590, 590, 581, 1034, 749, 761, 718, 826, 670,
  637, 772, 810, 319, 527, 729, 599, 955, 810, 842, 726, 842, 731, 629, 602, 789, 729, 1144, 693,
  661, 663, 350, 371, 350, 591, 500, 600, 607, 686, 581, 687, 622, 369, 694, 685, 289, 295, 635,
  289, 1053, 685, 645, 686, 686, 420, 515, 424, 681, 578, 919, 573, 578, 532, 370, 303, 370, 590,
];

/**
 * How wide a label will be, known before it is drawn and on every thread. Characters beyond ASCII
 * count as wide as the font is high, which Chinese ones are.
 */
export function getTextWidth(text: string, fontSize: number, font = 'Montserrat-Regular'): number {
  'worklet';
  const widths = font === 'Montserrat-Regular' ? regular : semiBold;
  let sum = 0;
  for (const character of text) sum += widths[(character.codePointAt(0) ?? 0) - 32] ?? 1000;
  return (sum / 1000) * fontSize;
}
