/** What each platform must receive on the way from the start to a payment, with the fields in their order. */
import { TEST_TIME } from '@server/testing/testTime';
import type { Call } from '@/dev/platforms/Desk';

/** What the world decides. */
export interface Facts {
  uid: string;
  /** The maker's ids of the player. */
  ids: { uid: string; session: string; openid: string };
  power: number;
  /** When the level rises. */
  laterPower: number;
  ext: string;
  orderID: string;
}

export interface Road {
  loginParam: object;
  /** Up to the create-role screen. */
  start: Call[];
  createRole: Call[];
  /** To level 30, with VIP 3 and 77 diamonds. */
  levelUp: Call[];
  /** For `PRODUCT`, until the server's notice has come. */
  payment: Call[];
}

export const NICK = '青崖';
export const PRODUCT = { rechargeId: 2, rmb: 30, itemId: 'goods-2', name: '300钻石', des: '一袋钻石' };
/** The device's clock. The role is made at `TEST_TIME`, by the world's. */
export const NOW = TEST_TIME + 5250;
/** Stands for any function. */
export const FN = '()';

const json = JSON.stringify;
const outcome = { success: FN, fail: FN };
const torvikCallbacks = { onSuccess: FN, onFail: FN };
const quickUser = { uid: 'quick-alice', username: 'alice' };
const shellAnswer = json({ success: 'ok', ...quickUser });
const shellStart: Call[] = [['appShell.getDeviceInfo'], ['appShell.setLoadingProgress', 100]];
const publisherParam = (data: unknown) => ({ ctype: 1, version: '1.0.0.1', data });

function makersReports({ uid, power, laterPower }: Facts, more: object = {}) {
  const role = { zoneId: '10', zoneName: '10', roleId: uid, roleName: NICK };
  const callbacks = { successFunc: FN, failFunc: FN };
  return {
    entered: { ...role, roleLevel: 1, power, vip: 0, ...more, ...callbacks },
    created: { ...role, roleLevel: 1, power, vip: 1, ...more },
    risen: { ...role, roleLevel: 30, power: laterPower, vip: 4, ...more, ...callbacks },
  };
}

function miniGame(facts: Facts, runtime: string, goodsId: unknown) {
  const { entered, created, risen } = makersReports(facts);
  return {
    loginParam: { ctype: 1, data: 'alice' },
    prepared: [
      [`${runtime}.setKeepScreenOn`, { keepScreenOn: true, ...outcome }],
      [`${runtime}.setInnerAudioOption`, { mixWithOther: false }],
      [`${runtime}.loadSubpackage`, { name: 'plugins', ...outcome }],
    ] as Call[],
    createRole: [
      ['VekSDk.qzMsgCheck', { content: NICK }],
      ['VekSDk.initServer', entered],
      ['VekSDk.createRole', created],
    ] as Call[],
    levelUp: [['VekSDk.levelUp', risen]] as Call[],
    order: {
      goodsId,
      amount: 3000,
      goodsNum: 1,
      goodsName: '300钻石',
      goodsDesc: '一袋钻石',
      payExt: facts.ext,
      zoneId: '10',
      roleId: facts.uid,
      roleName: NICK,
    },
  };
}

const secrets = { secretID: '<vekSecretID>', secretKey: '<vekSecretKey>' };
const identity = (platform: string) => ({
  game: 'pobrsq',
  platform,
  signKey: '<vekSignKey>',
  sandbox: false,
});

function qqmin(facts: Facts): Road {
  const { prepared, order, ...road } = miniGame(facts, 'qq', 'goods-2');
  return {
    ...road,
    start: [
      ['qq.getOpenDataContext'],
      ...prepared,
      ['VekSDk.init', { ...identity('shouq'), ...secrets }],
      ['VekSDk.slogin'],
      ['VekSDk.setUID', facts.ids.uid],
      ['VekSDk.setSessionKey', facts.ids.session],
      ['VekSDk.setOpendID', facts.ids.openid],
      ['qq.authorize', { scope: 'scope.recentColorSign', ...outcome }],
      ['VekSDk.recentColorSign', {}],
      ['VekSDk.qzMsgCheck', { content: NICK }],
    ],
    // The tower's service asks for the floor as it starts.
    createRole: [
      ...road.createRole,
      ['openDataContext.postMessage', { command: 'setTowerofBabel', floor: 1 }],
    ],
    payment: [['VekSDk.pay', order]],
  };
}

function wechat(facts: Facts): Road {
  const { prepared, order, ...road } = miniGame(facts, 'wx', 2);
  const own = { bundleid: '<wechatBundleId>', gameversion: '1.0.0.1', quantify: '1.00', clientip: '' };
  return {
    ...road,
    start: [
      ['wx.getLaunchOptionsSync'],
      ...prepared,
      ['VekSDk.init', { ...identity('wechat'), appid: '<wechatAppId>', ...secrets }],
      ['VekSDk.sLogin'],
      ['VekSDk.setUID', { uid: facts.ids.uid }],
      ['VekSDk.setSessionKey', { sessionKey: facts.ids.session }],
      ['VekSDk.setOpenID', { openID: facts.ids.openid }],
      ['VekSDk.qzMsgCheck', { content: NICK }],
    ],
    payment: [
      ['VekSDk.userpay', { ...order, ...own }],
      ['VekSDk.receiveReport', { orderid: facts.orderID, amount: 3000 }],
    ],
  };
}

function vekh5(facts: Facts): Road {
  const device = { gameVersion: '1.0.0.1', deviceModel: 'Nexus 5', deviceType: 'Android' };
  const { entered, created, risen } = makersReports(facts, device);
  const callbacks = { successCallback: FN, failCallback: FN };
  const data = (reportype: string): Call => [
    'veksdk.dataReport',
    {
      reportype,
      serverid: '10',
      level: 1,
      system: 'Nexus 5AndroidMRA58N',
      ip: '',
      channelid: 'brelan',
      ...callbacks,
    },
  ];
  const unified = (action: string, { power, vip, roleLevel }: typeof risen): Call => [
    'veksdk.report',
    { action, serverid: '10', power, rolename: NICK, rolevip: vip, servername: '10', level: roleLevel },
  ];
  const game = { game: 'pobrh5', platform: 'kestravo', signkey: '<vekH5SignKey>', dappid: '<vekH5AppId>' };
  const order = { amount: 3000, goodsid: 'goods-2', goodsnum: 1, serverid: '10', rolename: NICK };
  return {
    loginParam: { ctype: 1, data: 'alice', channel: 'brelan' },
    start: [
      ['veksdk.init', { ...game, sandbox: false, pay: FN, showShare: FN, showFocus: FN, initCallback: FN }],
      ['veksdk.login'],
      ['veksdk.setUID', facts.ids.uid],
      ['veksdk.checkCPS', { callback: FN }],
      ['veksdk.logActive', device],
    ],
    createRole: [
      ['veksdk.initServer', entered],
      data('login'),
      unified('userinfo', entered),
      ['veksdk.createRole', created],
      data('register'),
    ],
    levelUp: [['veksdk.levelUp', risen], unified('levelup', risen)],
    payment: [['veksdk.pay', { ...order, payext: facts.ext, ...callbacks }]],
  };
}

function torvikRecords({ uid, ext }: Facts, serverId: unknown, torvikOrderID: string) {
  const role = (submitType: unknown, changes: object = {}) => ({
    submitType,
    balance: 0,
    partyId: '',
    partyName: '',
    roleCreateTime: TEST_TIME,
    roleId: uid,
    roleName: NICK,
    roleLevel: 1,
    roleLevelUpTime: 0,
    serverId,
    serverName: '10',
    vip: 'max',
    ...changes,
  });
  return {
    role,
    nobody: { roleCreateTime: NOW, roleId: '', roleName: '', roleLevel: 0, serverName: '' },
    risen: { balance: 77, roleLevel: 30, roleLevelUpTime: NOW },
    order: {
      balance: 77,
      buyNum: 1,
      callbackUrl: '<getPayUrl>',
      extension: ext,
      torvikOrderID,
      partyName: '',
      per_price: 3000,
      productDesc: '一袋钻石',
      productID: 'goods-2',
      productName: '300钻石',
      ratio: 10,
      roleId: uid,
      roleLevel: 30,
      roleName: NICK,
      serverId,
      serverName: '10',
      timeStamp: NOW,
      totalPrice: 3000,
      vip: 'max',
    },
  };
}

function torvik(facts: Facts): Road {
  const { role, nobody, risen, order } = torvikRecords(facts, '10', facts.orderID);
  const submit = (type: string, changes?: object): Call => [
    'TorvikSDK.submitRoleInfo',
    role(type, changes),
    torvikCallbacks,
  ];
  return {
    loginParam: publisherParam({ account: 'alice' }),
    start: [
      ['TorvikSDKPreloader.setGameNotifyListener', { onPrepared: FN }],
      ['TorvikSDK.setLogoutListener', { onLogout: FN }],
      ['TorvikSDK.init', torvikCallbacks],
      ['TorvikSDK.login', torvikCallbacks],
      submit('select', { ...nobody, serverId: '' }),
    ],
    createRole: [submit('enter'), submit('create')],
    levelUp: [submit('rise', risen)],
    payment: [['TorvikSDK.pay', order, torvikCallbacks]],
  };
}

function torvikApk(facts: Facts): Road {
  const { role, nobody, risen, order } = torvikRecords(facts, 10, '');
  const submit = (type: number, changes?: object): Call => [
    'bridge.call',
    'submitRoleInfo',
    json(role(type, changes)),
    FN,
  ];
  return {
    loginParam: publisherParam(shellAnswer),
    start: [
      ...shellStart,
      ['appShell.createClass', 'demo.JSBridge'],
      ['bridge.call', 'login', '{}', FN],
      submit(1, { ...nobody, serverId: 0 }),
    ],
    createRole: [submit(3), submit(2)],
    levelUp: [submit(4, risen)],
    payment: [['bridge.call', 'pay', json(order), FN]],
  };
}

function quickOrder({ uid, ext }: Facts, cpOrderNo: string) {
  return {
    productCode: '<quickProductCode>',
    ...quickUser,
    userRoleId: uid,
    userRoleName: NICK,
    serverId: '10',
    userServer: '10',
    userLevel: 30,
    cpOrderNo,
    amount: 30,
    subject: '300钻石',
    desc: '一袋钻石',
    callbackUrl: '<getPayUrl>',
    extrasParams: ext,
    goodsId: 'goods-2',
    count: 1,
    quantifier: '个',
  };
}

const secondsOf = (isCreateRole: boolean) => String((isCreateRole ? NOW : TEST_TIME) / 1000);

function quick(facts: Facts): Road {
  const { uid } = facts;
  const upload = (isCreateRole: boolean, [userRoleBalance, vipLevel, userRoleLevel] = [0, 0, 1]): Call => [
    'QuickSDK.uploadGameRoleInfo',
    json({
      isCreateRole,
      roleCreateTime: secondsOf(isCreateRole),
      uid,
      serverId: 10,
      serverName: '10',
      userRoleName: NICK,
      userRoleId: uid,
      userRoleBalance,
      vipLevel,
      userRoleLevel,
      partyName: '',
    }),
    FN,
  ];
  return {
    loginParam: publisherParam(json(quickUser)),
    start: [
      ['QuickSDK.init', '<quickProductCode>', '<quickProductKey>', true, FN],
      ['QuickSDK.login', FN],
    ],
    createRole: [upload(false), upload(true)],
    levelUp: [upload(false, [77, 4, 30])],
    payment: [['QuickSDK.pay', json(quickOrder(facts, facts.orderID)), FN]],
  };
}

function quickApk(facts: Facts): Road {
  const upload = (createRole: boolean, [GameBalance, VipLevel, GameUserLevel] = [0, '1', '1']): Call => [
    'bridge.call',
    'setGameRoleInfo',
    json({
      ServerID: 10,
      ServerName: '10',
      GameRoleName: NICK,
      GameRoleID: facts.uid,
      GameBalance,
      VipLevel,
      GameUserLevel,
      PartyName: '',
      RoleCreateTime: secondsOf(createRole),
      PartyId: '0',
      Friendlist: '无',
      createRole,
    }),
  ];
  const order = { roleCreateTime: String(TEST_TIME), ...quickOrder(facts, '') };
  return {
    loginParam: publisherParam(shellAnswer),
    start: [
      ...shellStart,
      ['appShell.createClass', '<quickBridgeClass>'],
      ['bridge.call', 'login', undefined, FN],
    ],
    createRole: [upload(false), upload(true)],
    levelUp: [upload(false, [77, '4', '30'])],
    payment: [['bridge.call', 'payment', json(order), FN]],
  };
}

export const ROADS = { qqmin, wechat, vekh5, torvik, torvikApk, quick, quickApk };
