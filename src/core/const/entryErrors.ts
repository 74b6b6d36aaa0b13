/** What the player reads when the gate or the game server refuses to let them in: keys of the language pack, by code. */
export const entryErrors: ReadonlyMap<number, string> = new Map([
  [100, 'login.machFail'],
  [101, 'login.chanelVerify'],
  [151, 'login.weihu'],
  [201, 'login.namecanuse'],
  [202, 'login.serverMachFail'],
  [204, 'login.hasRole'],
  [205, 'login.nameUsed'],
  [206, 'login.logined'],
  [209, 'login.linkError'],
  [211, 'login.minggangci'],
  [213, 'login.nameChar'],
  [217, 'login.shuzi8ge'],
  [218, 'login.gameTimeLimit'],
  [223, '服务器人数已满!'],
]);
