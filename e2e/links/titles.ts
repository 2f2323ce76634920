// The titles of the potter's links.
export const KILN = 'New from the kiln: the winter glaze';
export const WORKSHOPS = 'Workshops in Lisbon';
export const WHEEL = 'First time at the wheel';
export const GLAZING = 'A weekend of glazing';
export const VOUCHER = 'Give a workshop';
/**
 * `Editor.open` compares titles with `===`, so a journey that opens this link fails at once if the
 * stored title differs by a single character.
 */
export const MUG = 'How a mug is made';
export const CLAY = 'Buy me a bag of clay';
export const SUMMER = 'Summer market';
export const TOUR = 'Studio tour 2025';
export const LAST = 'Video: my first wheel';
export const PRESS = 'In the press';
