/** What a text looks like that says nothing of its own. */
export const textDefaults = {
  font: '',
  size: 20,
  colour: '#000000',
};

/** Height of a line as a multiple of the font's size. */
export const LINE_HEIGHT = 1.25;
