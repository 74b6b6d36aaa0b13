import type { Report } from '../SdkBase';
import type { Payment } from '../shared/Payment';
import { ownUser } from '../shared/player';
import { sdkSetting } from '../shared/sdkSetting';

/** The reports that Torvik takes: the name of each one's constant in the page's SDK, and its number in the shell. */
const SUBMIT_TYPES = {
  selectServer: { constant: 'SUBMIT_TYPE_SELECT_SERVER', inShell: 1 },
  createRole: { constant: 'SUBMIT_TYPE_CREATE_ROLE', inShell: 2 },
  enterGame: { constant: 'SUBMIT_TYPE_ENTER_GAME', inShell: 3 },
  levelup: { constant: 'SUBMIT_TYPE_LEVEL_UP', inShell: 4 },
} as const;

export type SubmitType = (typeof SUBMIT_TYPES)[keyof typeof SUBMIT_TYPES];

export function submitTypeOf(kind: Report[0]): SubmitType | undefined {
  const types: Partial<Record<Report[0], SubmitType>> = SUBMIT_TYPES;
  return types[kind];
}

/** Before a server is chosen and a role is logged in, most of it is empty. */
export function roleRecord(kind: Report[0], submitType: unknown, serverId: string | number): object {
  const { balance, createTime, uid, nick, level, sid } = ownUser();
  return {
    submitType,
    balance,
    partyId: '',
    partyName: '',
    roleCreateTime: createTime || Date.now(),
    roleId: uid,
    roleName: nick,
    roleLevel: level,
    roleLevelUpTime: kind === 'levelup' ? Date.now() : 0,
    serverId,
    serverName: sid,
    vip: 'max',
  };
}

export function paymentRecord(payment: Payment, torvikOrderID: string, serverId: string | number): object {
  const { balance, uid, nick, level, sid } = ownUser();
  return {
    balance,
    buyNum: 1,
    callbackUrl: sdkSetting('getPayUrl'),
    extension: payment.ext,
    torvikOrderID,
    partyName: '',
    per_price: payment.hundredths,
    productDesc: payment.product.des,
    productID: payment.productId,
    productName: payment.product.name,
    ratio: 10,
    roleId: uid,
    roleLevel: level,
    roleName: nick,
    serverId,
    serverName: sid,
    timeStamp: Date.now(),
    totalPrice: payment.hundredths,
    vip: 'max',
  };
}
