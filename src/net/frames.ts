/**
 * The frames in which messages travel between client and game server, written and read for both sides.
 * Integers are little-endian, a text is a u16 byte count with that many bytes of UTF-8,
 * and every frame begins with a u16 that counts the whole frame.
 */

export const LARGEST_FRAME = 0xffff;

/** The code with which the server closes a line whose role has logged in on another. */
export const REPLACED = 4001;

enum FrameKind {
  Reply = 0,
  Notice = 1,
}

export interface RequestFrame {
  /** Only its low 16 bits travel. */
  id: number;
  /** For example "mail.CSMailQuery". */
  command: string;
  body: Uint8Array;
}

export interface ReplyFrame {
  /** The id of the request it answers. */
  id: number;
  /** For log lines only. */
  route: string;
  /** The result code, 0 for success. */
  rs: number;
  body: Uint8Array;
}

export interface NoticeFrame {
  /** The name of the notice's message, for example "SCMailAddNotice". */
  name: string;
  body: Uint8Array;
}

export type ServerFrame = ({ kind: 'reply' } & ReplyFrame) | ({ kind: 'notice' } & NoticeFrame);

/** What arrived is no frame, or what is to be sent is too long for one. */
export class FrameError extends Error {
  override readonly name = 'FrameError';
}

export function writeRequest({ id, command, body }: RequestFrame): Uint8Array {
  return new FrameWriter(command, body, 6).uint16(id).text().finish();
}

export function readRequest(frame: Uint8Array): RequestFrame {
  const reader = new FrameReader(frame);
  return { id: reader.uint16(), command: reader.text(), body: reader.rest() };
}

export function writeReply({ id, route, rs, body }: ReplyFrame): Uint8Array {
  return new FrameWriter(route, body, 9).uint8(FrameKind.Reply).uint16(id).text().uint16(rs).finish();
}

export function writeNotice({ name, body }: NoticeFrame): Uint8Array {
  return new FrameWriter(name, body, 5).uint8(FrameKind.Notice).text().finish();
}

/** A frame of the server; nothing when it is of a kind that this client doesn't know. */
export function readServerFrame(frame: Uint8Array): ServerFrame | undefined {
  const reader = new FrameReader(frame);
  const kind = reader.uint8();
  if (kind === FrameKind.Reply) {
    return {
      kind: 'reply',
      id: reader.uint16(),
      route: reader.text(),
      rs: reader.uint16(),
      body: reader.rest(),
    };
  }
  if (kind === FrameKind.Notice) return { kind: 'notice', name: reader.text(), body: reader.rest() };
  return undefined;
}

const encoder = new TextEncoder();
const decoder = new TextDecoder();

/** Fills a frame from front to back; its one text and its body are known from the start, so its length is too. */
class FrameWriter {
  readonly #text: Uint8Array;
  readonly #body: Uint8Array;
  readonly #frame: Uint8Array;
  #position = 0;

  constructor(text: string, body: Uint8Array, headerLength: number) {
    this.#text = encoder.encode(text);
    this.#body = body;
    const length = headerLength + this.#text.length + body.length;
    if (length > LARGEST_FRAME)
      throw new FrameError(`${text} takes ${length} bytes; a frame holds ${LARGEST_FRAME}`);
    this.#frame = new Uint8Array(length);
    this.uint16(length);
  }

  uint8(value: number): this {
    this.#frame[this.#position++] = value;
    return this;
  }

  uint16(value: number): this {
    return this.uint8(value).uint8(value >> 8);
  }

  text(): this {
    this.uint16(this.#text.length);
    this.#frame.set(this.#text, this.#position);
    this.#position += this.#text.length;
    return this;
  }

  finish(): Uint8Array {
    this.#frame.set(this.#body, this.#position);
    return this.#frame;
  }
}

class FrameReader {
  readonly #frame: Uint8Array;
  /** Behind the frame's length. */
  #position = 2;

  constructor(frame: Uint8Array) {
    this.#frame = frame;
  }

  uint8(): number {
    return this.#take(1)[0];
  }

  uint16(): number {
    const [low, high] = this.#take(2);
    return low | (high << 8);
  }

  text(): string {
    return decoder.decode(this.#take(this.uint16()));
  }

  rest(): Uint8Array {
    return this.#frame.subarray(this.#position);
  }

  #take(count: number): Uint8Array {
    const start = this.#position;
    this.#position += count;
    if (this.#position > this.#frame.length) throw new FrameError('the frame ends too early');
    return this.#frame.subarray(start, this.#position);
  }
}
