import type { Role } from '@server/kit/Role';
import { grant, resource } from '@server/ledger/grant';
import { setLevel, setVip } from '@server/ledger/level';
import { playerChanges } from '@server/ledger/playerChanges';
import { expect, test, vi } from 'vitest';
import { ResourceId } from '@/core/const/items';
import { LaunchManager } from '@/core/LaunchManager';
import { FAKE_SETTINGS } from '@/dev/platforms/fakePlatform';
import { msgPlayer } from '@/generated/messages';
import { gate } from '@/services/login/gate';
import { LoginLogic } from '@/services/login/LoginLogic';
import { RechargeInfo } from '@/services/recharge/RechargeInfo';
import { ServiceCenter } from '@/services/ServiceCenter';
import { FN, NICK, NOW, PRODUCT, ROADS } from './expected';
import { visit } from './Visit';

const PHONE = 'Mozilla/5.0 (Linux; Android 6.0; Nexus 5 Build/MRA58N) Chrome/130.0.0.0 Mobile Safari/537.36';

/** As text, so that the order of fields counts. */
const written = (value: unknown) =>
  JSON.stringify(value, (_key, part) => (typeof part === 'function' ? FN : part), 1);

test.each(Object.entries(ROADS))(
  '%s hears of a new player from the start to a payment',
  async (platform, road) => {
    vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(PHONE);
    const page = await visit(platform);
    vi.setSystemTime(NOW);
    const queryServer = vi.spyOn(gate, 'queryServer');
    vi.spyOn(gate, 'randomName').mockResolvedValue({ names: [NICK] });
    const user = LoginLogic.getInstance().userInfo;
    const inWorld = (work: (role: Role) => void) => page.world.turn(turn => work(turn.role(user.uid)!));

    await page.start();
    await page.waitFor(NICK);
    const start = await page.heard();
    await page.tap('CreateRoleView/btnStart');
    await page.waitFor('GameScene');
    const createRole = await page.heard();
    const { power } = user;

    inWorld(role => {
      setVip(role, 3);
      playerChanges(role).vip = 3;
      grant(role, [resource(ResourceId.Diamond, 77)]);
    });
    await page.settle();
    const laterPower = user.power;
    inWorld(role => setLevel(role, 30));
    const levelUp = await page.heard();

    const { rechargeService } = ServiceCenter;
    vi.spyOn(rechargeService, 'getRechargeInfoById').mockReturnValue(
      new RechargeInfo().parse(msgPlayer.RechargeItem.create(PRODUCT)),
    );
    rechargeService.playerRechargeOrder(PRODUCT.rechargeId, {});
    await page.settle();
    const [ext] = page.paid;
    const confirm = () => LaunchManager.instance.post('/gate/paid', { ext });
    await confirm();
    const payment = await page.heard();
    await expect(confirm()).rejects.toThrow();
    expect(user.balance).toBe(77 + 300 + 45);

    const ids = (await queryServer.mock.results[0].value).VEKData;
    const expected = road({ ...JSON.parse(atob(ext)), ids, power, laterPower, ext });
    const heard = { loginParam: queryServer.mock.calls[0][0], start, createRole, levelUp, payment };
    for (const [step, calls] of Object.entries(heard)) {
      expect(written(calls), step).toBe(written(Reflect.get(expected, step)));
    }
    const secrets = [
      ...Object.values(FAKE_SETTINGS),
      page.world.settings.connectKey,
      user.pordaToken!,
      ids.session,
    ];
    expect(page.log.filter(line => secrets.some(secret => line.includes(secret)))).toEqual([]);
  },
);
