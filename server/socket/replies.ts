/*
 * Encodes a successful answer with the request type's own reply codec, or takes the empty body
 * where the type has none.
 */
import type { RequestType } from '@/net/codec/MessageType';
import { writeReply } from '@/net/frames';

export const NO_BODY = new Uint8Array();

/** The frame that reports a request's success. */
export function replyFrame(id: number, { command, reply }: RequestType, fields?: unknown): Uint8Array {
  const body = reply ? reply.encode(reply.create(fields as object | undefined)) : NO_BODY;
  return writeReply({ id, route: command, rs: 0, body });
}
