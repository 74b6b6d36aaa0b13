/** What only whoever runs the world can mend; the message tells them in one sentence. */
export class Hindrance extends Error {}
