/*
 * Turns the bytes of one client into requests and answers them one at a time, in the order they
 * came. Bytes gather in the frame buffer, whole frames wait in a queue, and each frame is decoded,
 * carried out within a turn of the world and answered with a reply or an error code. The handshake
 * has to succeed before a login, and a login before anything else. A refused request leaves the
 * connection open, while a broken frame ends it. The world's `connections` tells who is open, and
 * its `online` tells which connection plays a role.
 */
import { randomBytes } from 'node:crypto';
import { msgEntry, requestTypes } from '@/generated/messages';
import { DecodeError } from '@/net/codec/errors';
import type { RequestType } from '@/net/codec/MessageType';
import { FrameBuffer } from '@/net/FrameBuffer';
import { FrameError, REPLACED, type RequestFrame, readRequest, writeNotice, writeReply } from '@/net/frames';
import { ResultCode } from '@/net/ResultCode';
import { sameSecret } from '../gate/passwords';
import { catchUpWithDay } from '../kit/presence';
import { Refusal, refuse } from '../kit/refuse';
import type { World } from '../World';
import { checkCodeOf } from './checkCodeOf';
import { createRole, enter, findRole, leave } from './entry';
import { Line, type Peer } from './Line';
import { NO_BODY, replyFrame } from './replies';

/** Far more requests than the client sends at its start; who piles up more is cut off. */
const MOST_WAITING = 256;

/** One client's connection: handshake, then login or role creation, then the requests of that role. */
export class Connection {
  readonly #line: Line;
  readonly #received = new FrameBuffer();
  /**
   * While frames wait here, a call of `#answerNext` is already scheduled.
   */
  readonly #waiting: Uint8Array[] = [];
  /**
   * Drawn anew for each connection, so the answer to one handshake doesn't fit another.
   */
  readonly #salt = randomBytes(16).toString('hex');
  #handshaken = false;
  /**
   * Set once a login has fully succeeded, and not changed afterwards.
   */
  #uid: string | undefined;

  constructor(
    private readonly world: World,
    peer: Peer,
  ) {
    this.#line = new Line(peer, world.switches);
    // Has to come before the salt is sent, because `send` drops frames of a connection that isn't
    // registered.
    world.connections.add(this);
    const { SCConnectSalt } = msgEntry;
    const body = SCConnectSalt.encode(SCConnectSalt.create({ randomSalt: this.#salt }));
    this.send(writeNotice({ name: SCConnectSalt.name, body }));
  }

  get isOpen(): boolean {
    return this.world.connections.has(this);
  }

  /** Takes bytes from the client. What isn't a frame ends the connection: nothing behind it can be trusted. */
  receive(bytes: Uint8Array): void {
    if (!this.isOpen) return;
    // Asked before new frames are added. If some were waiting, their chain goes on by itself, and
    // a second one would answer without giving others a turn.
    const isIdle = this.#waiting.length === 0;
    this.#received.append(bytes);
    this.#guarded(() => {
      for (let frame = this.#received.next(); frame; frame = this.#received.next()) this.#waiting.push(frame);
    });
    // Counted after all frames of these bytes are in: 256 may wait, 257 end the connection.
    // `#answerNext` then finds it closed and does nothing.
    if (this.#waiting.length > MOST_WAITING) this.close();
    if (isIdle) this.#answerNext();
  }

  send(frame: Uint8Array): void {
    if (this.isOpen) this.#line.send(frame);
  }

  /** `code` tells the client why. */
  close(code?: number): void {
    // Only the first call gets past this, so closing twice is harmless and the role leaves once.
    if (!this.world.connections.delete(this)) return;
    this.#line.close(code);
    const uid = this.#uid;
    if (uid === undefined) return;
    this.world.online.delete(uid);
    this.world.quietTurn(turn => leave(turn.role(uid)!));
  }

  /** Between two requests that came together, everybody else has a turn. */
  #answerNext(): void {
    const frame = this.#waiting.shift();
    if (!frame || !this.isOpen) return;
    // Scheduled before the work, so the rest is still answered whatever this request does; if it
    // closes the connection, the next call stops at the check above.
    if (this.#waiting.length > 0) setImmediate(() => this.#answerNext());
    this.#guarded(() => this.#answer(readRequest(frame)));
  }

  #guarded(work: () => void): void {
    try {
      work();
    } catch (error) {
      // A broken frame is the client's doing and isn't logged. Anything else that arrives here is.
      if (!(error instanceof FrameError)) this.world.log(error);
      this.close();
    }
  }

  #answer(frame: RequestFrame): void {
    const { unanswered, loseLineOn } = this.world.switches;
    // In both cases the request isn't carried out, so it leaves no trace in the world.
    if (loseLineOn.includes(frame.command)) this.close();
    else if (!unanswered.includes(frame.command)) this.send(this.#replyTo(frame));
  }

  #replyTo(frame: RequestFrame): Uint8Array {
    const type = requestTypes.get(frame.command);
    try {
      // Thrown within the `try`, so that an unknown command gets a reply with a code like any
      // other refusal.
      if (!type) refuse(ResultCode.UnknownCommand);
      const forcedCode = this.world.switches.refuse[type.command];
      if (forcedCode) refuse(forcedCode);
      return this.#carryOut(frame.id, type, type.decode(frame.body));
    } catch (error) {
      return writeReply({ id: frame.id, route: type?.command ?? '', rs: this.#codeOf(error), body: NO_BODY });
    }
  }

  #codeOf(error: unknown): number {
    if (error instanceof Refusal) return error.code;
    if (error instanceof DecodeError) return ResultCode.BadRequest;
    return this.world.report(error);
  }

  #carryOut(id: number, type: RequestType, request: object): Uint8Array {
    // The one request that is served before the handshake; the checks below depend on this order.
    if (request instanceof msgEntry.CSConnectAuth) {
      this.#shakeHands(request.checkCode);
      return replyFrame(id, type);
    }
    if (!this.#handshaken) refuse(ResultCode.HandshakeFailed);
    if (request instanceof msgEntry.CSLogin || request instanceof msgEntry.CSCreateRole) {
      return this.#logIn(id, type, request);
    }
    return this.#play(id, type, request);
  }

  #shakeHands(checkCode: string): void {
    const expected = checkCodeOf(this.world.settings.connectKey, this.#salt);
    if (!sameSecret(checkCode, expected)) refuse(ResultCode.HandshakeFailed);
    this.#handshaken = true;
  }

  #logIn(id: number, type: RequestType, request: msgEntry.CSLogin | msgEntry.CSCreateRole): Uint8Array {
    if (this.#uid !== undefined) refuse(ResultCode.AlreadyLoggedIn);
    const { world } = this;
    // Creation and login differ in the `nick` field. A refusal is thrown here, before the older
    // connection is closed, so a failed login can't drive anybody out.
    const { uid } = world.turn(turn =>
      'nick' in request ? createRole(turn, request) : findRole(turn, request),
    );
    // The newer login wins: the older one is most often a page that is gone.
    world.online.get(uid)?.close(REPLACED);
    // A turn of its own, after the older connection has let the role leave.
    const reply = world.turn(turn => replyFrame(id, type, enter(turn.role(uid)!)));
    this.#uid = uid;
    // Has to follow the closing of the older connection, which deletes the entry for this uid and
    // would otherwise remove the new one.
    world.online.set(uid, this);
    return reply;
  }

  #play(id: number, type: RequestType, request: object): Uint8Array {
    const uid = this.#uid ?? refuse(ResultCode.NotLoggedIn);
    const answer = this.world.features.answers.get(type.command) ?? refuse(ResultCode.UnknownCommand);
    return this.world.turn(turn => {
      const role = turn.role(uid)!;
      // Before the handler, so that it works with the state of the present day.
      catchUpWithDay(role);
      // Written within the turn, so that a reply that can't be sent undoes what it would have reported.
      return replyFrame(id, type, answer.handle(role, request));
    });
  }
}
