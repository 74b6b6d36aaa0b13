/** Makes the world misbehave, for tests of the roads that go wrong. Commands are named as "bag.CSBagQuery". */
export interface Switches {
  /** Milliseconds by which everything that the socket sends is held back; its order is kept. */
  delay: number;
  /** Up to this many milliseconds more, at random. */
  jitter: number;
  /** Command to result code. */
  refuse: Record<string, number>;
  /** Commands that are neither carried out nor answered. */
  unanswered: string[];
  /** Commands on whose arrival the line is lost. */
  loseLineOn: string[];
  /** The gate drops every request without an answer. */
  gateDown: boolean;
  /** The gate refuses server list and server choice with this code. */
  gateCode: number | undefined;
  socketClosed: boolean;
  /** No server takes new roles. */
  serverFull: boolean;
}

/** The switches of a world that behaves. */
export function calmSwitches(): Switches {
  return {
    delay: 0,
    jitter: 0,
    refuse: {},
    unanswered: [],
    loseLineOn: [],
    gateDown: false,
    gateCode: undefined,
    socketClosed: false,
    serverFull: false,
  };
}
