/*
 * Lists the result codes with the text for each, success first and then the refusals in the order
 * of TEXTS.
 */
import { RpcResultCode } from '@/net/RequestError';
import { ResultCode } from '@/net/ResultCode';
import { defineTables } from './defineTables';

/**
 * The key type demands a text for each ResultCode name but Error, so a new code without one does
 * not compile.
 */
const TEXTS: Record<Exclude<keyof typeof ResultCode, 'Error'>, string> = {
  ServerError: '服务器繁忙，请稍后再试',
  BadRequest: '请求有误，请重试',
  UnknownCommand: '服务器暂不支持此操作',
  NotLoggedIn: '尚未登录，请重新登录',
  NoRight: '没有权限',
  NotFound: '目标不存在',
  NotOpen: '功能尚未开启',
  NotEnoughItems: '所需物品不足',
  NoTimesLeft: '次数已用完',
  AlreadyClaimed: '奖励已领取',
  ConditionNotMet: '条件尚未达成',
  LevelTooLow: '等级不足',
  AtTheLimit: '已达上限',
  WrongGiftCode: '兑换码无效，请核对后重试',
  ActivityClosed: '活动未开启或已结束',
  BagFull: '背包已满，请先整理',
  HandshakeFailed: '连接校验失败',
  NotVerified: '账号验证失败，请重新登录',
  Maintenance: '服务器维护中',
  NameNotAllowed: '这个名字不可用',
  WrongServer: '服务器不存在',
  RoleExists: '此服务器上已有角色',
  NameTaken: '这个名字已被使用',
  AlreadyLoggedIn: '账号已经登录',
  LinkError: '连接异常，请重试',
  NameSensitive: '名字含有敏感词',
  NoRole: '尚未创建角色',
  NameCharacters: '名字含有特殊字符',
  NameTooLong: '名字太长了',
  PlayTimeUsedUp: '今日游戏时间已用完',
  ServerFull: '服务器人数已满',
};

/**
 * The name ties the text to its number; Object.entries widens keys to string, hence the cast.
 */
const refusals = Object.entries(TEXTS).map(([key, desc]) => ({
  key,
  code: ResultCode[key as keyof typeof ResultCode],
  desc,
}));

/**
 * Success is added by hand because its code comes from RpcResultCode.
 */
export default defineTables({
  cfgErrorCode: [{ key: 'OK', code: RpcResultCode.Success, desc: '成功' }, ...refusals],
});
