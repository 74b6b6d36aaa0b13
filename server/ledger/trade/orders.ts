import { randomUUID } from 'node:crypto';
import type { Containers } from '@/config/Containers';
import { type ItemRef, ResourceId } from '@/core/const/items';
import { TaskType } from '@/core/const/TaskType';
import type { RechargeType } from '@/core/const/trade/shop';
import { PAID_TWICE_MAIL, RechargeRefusal } from '@/core/const/trade/vip';
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { parseObject, textOf } from '../../gate/loginParams';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { catchUpWithSchedule } from '../../kit/schedule';
import { roleState } from '../../kit/state';
import type { Turn } from '../../kit/Turn';
import { grant, resource } from '../grant';
import { did } from '../progress';
import { sendMail } from '../social/mail';

/** What the client sent with its order, such as `actId`. It is the client's word. */
type Ext = Record<string, unknown>;

export interface Product {
  rechargeId: number;
  type: RechargeType;
  name: string;
  /** In yuan. */
  rmb: number;
  reward?: ItemRef[];
  give?: ItemRef[];
  icon?: string;
  /** False refuses an order; what has been paid for is delivered all the same. */
  isOffered?(role: Role, ext: Ext): boolean;
  /** For what is sold once and holds no items: a second payment, as after one that seemed to fail, would bring nothing. */
  isHeld?(role: Role): boolean;
  /** What it does besides giving its items. */
  onPaid?(role: Role, ext: Ext): void;
}

interface Order {
  orderID: string;
  rechargeId: number;
  /** The client wants this text back once the order is paid. */
  ext: string;
  /** When it is delivered without money, in a world that does so. */
  creditAt?: number;
}

export const DIAMONDS_A_YUAN = 10;

const LONGEST_EXT = 1000;
const MOST_OPEN_ORDERS = 50;
const CREDIT_AFTER_MS = 1000;

const catalogues: ((tables: Containers) => Product[])[] = [];

/** The unpaid orders, the oldest first. */
const book = roleState('openOrders', () => ({ orders: [] as Order[] }));

/** Puts a feature's products on sale. Ids up to 99 are those of diamonds, cards and the ingot pack. */
export function addProducts(catalogue: (tables: Containers) => Product[]): void {
  catalogues.push(catalogue);
}

export function productsOf(tables: Containers): Product[] {
  return catalogues.flatMap(catalogue => catalogue(tables));
}

export function productOf(role: Role, rechargeId: number): Product {
  return (
    productsOf(role.tables).find(product => product.rechargeId === rechargeId) ?? refuse(ResultCode.NotFound)
  );
}

/** Opens an order, and returns the extension that the platform is to hand back. */
export function placeOrder(role: Role, rechargeId: number, ext: string): string {
  if (ext.length > LONGEST_EXT) refuse(ResultCode.BadRequest);
  const creditAt = role.turn.world.settings.creditsOrders ? role.now + CREDIT_AFTER_MS : undefined;
  const order = { orderID: randomUUID(), rechargeId, ext, creditAt };
  if (!isOffered(role, order)) refuse(RechargeRefusal.AlreadyBought);
  book(role).orders = [...book(role).orders, order].slice(-MOST_OPEN_ORDERS);
  return Buffer.from(JSON.stringify({ orderID: order.orderID, uid: role.uid, rechargeId })).toString(
    'base64',
  );
}

/** Delivers the open order whose extension a platform hands back. */
export function settleOrder(turn: Turn, extension: string): void {
  const paid = parseObject(Buffer.from(extension, 'base64').toString()) ?? refuse(ResultCode.BadRequest);
  const role = turn.role(textOf(paid.uid)) ?? refuse(ResultCode.NotFound);
  // He may be away, and nobody else there: the payment counts for whatever is open by now.
  catchUpWithSchedule(role);
  const order =
    book(role).orders.find(({ orderID }) => orderID === paid.orderID) ?? refuse(ResultCode.NotFound);
  const receipt = { thirdOrderID: order.orderID, amount: productOf(role, order.rechargeId).rmb * 100 };
  close(role, order);
  deliver(role, order.rechargeId, JSON.stringify({ ...parseObject(order.ext), ...receipt }));
}

/** Delivers a product as if it were paid, with its latest open order where there is one. */
export function pretendPayment(role: Role, rechargeId: number): void {
  const order = book(role).orders.findLast(open => open.rechargeId === rechargeId);
  if (order) close(role, order);
  deliver(role, rechargeId, order?.ext ?? JSON.stringify({ rechargeId }));
}

/** Delivers the orders whose moment has passed. Those of a thing that is sold once go with the first of them. */
export function creditOrders(role: Role): void {
  const isDue = ({ creditAt }: Order) => creditAt && creditAt <= role.now;
  for (let order = book(role).orders.find(isDue); order; order = book(role).orders.find(isDue)) {
    close(role, order);
    const others = book(role).orders.filter(other => isOffered(role, other));
    deliver(role, order.rechargeId, order.ext);
    for (const other of others) if (!isOffered(role, other)) close(role, other);
  }
}

function isOffered(role: Role, { rechargeId, ext }: Order): boolean {
  const product = productOf(role, rechargeId);
  return !product.isHeld?.(role) && (product.isOffered?.(role, parseObject(ext) ?? {}) ?? true);
}

function close(role: Role, order: Order): void {
  book(role).orders = book(role).orders.filter(open => open !== order);
}

function deliver(role: Role, rechargeId: number, ext: string): void {
  const product = productOf(role, rechargeId);
  const { reward = [], give = [], name, rmb } = product;
  // Ahead of the goods, as it begins the day of a player who is away: that would take back what is for one day.
  did(role, TaskType.Recharge, rmb);
  if (product.isHeld?.(role)) {
    const awards = [resource(ResourceId.Diamond, rmb * DIAMONDS_A_YUAN)];
    sendMail(role, { id: PAID_TWICE_MAIL, params: [name], awards });
  } else {
    grant(role, [...reward, ...give]);
    product.onPaid?.(role, parseObject(ext) ?? {});
  }
  // After the pushes of what was bought, which the client's reward window shows.
  role.atEnd(() => role.push(msgPlayer.SCPlayerRechargeNotice, { rechargeId, ext }));
}
