import type { MessageType, RequestType } from '@/net/codec/MessageType';
import { writeReply } from '@/net/frames';
import { ResultCode } from '@/net/ResultCode';
import { refuse } from '../kit/refuse';

export const NO_BODY = new Uint8Array();

const OUTCOMES = ['awards', 'battle'];

/** The frame that reports a request's success. */
export function replyFrame(id: number, { command, reply }: RequestType, fields?: unknown): Uint8Array {
  const body = reply ? reply.encode(reply.create(fields as object | undefined)) : NO_BODY;
  return writeReply({ id, route: command, rs: 0, body });
}

/** What a request gets that no feature answers: an empty reply, unless that would report a gain or a fight. */
export function defaultAnswer({ reply }: RequestType): object | undefined {
  if (reply?.fields.some(field => OUTCOMES.includes(field.name))) refuse(ResultCode.NotOpen);
  return reply && emptyFields(reply);
}

/** The least that a message of this type must hold: its required records, each as empty as it may be. */
function emptyFields(type: MessageType): object {
  const records = type.fields.filter(field => field.required && field.messageType);
  return Object.fromEntries(records.map(field => [field.name, emptyFields(field.messageType!)]));
}
