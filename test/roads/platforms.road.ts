import { expect, test } from 'vitest';
import { PlatformType } from '@/core/const/platform';
import { entered, signIn } from '../support/login';
import { usePlayground } from '../support/usePlayground';

const playground = await usePlayground({ settings: { trustsPlatforms: true } });

const WITH_ACCOUNT_FORM = [PlatformType.PCBrowser, PlatformType.Apk];
const SIX_YUAN = 1;

test.each(Object.values(PlatformType))(
  '?platform=%s plays, and pays where there is an SDK',
  async platform => {
    const player = await playground.join(`?platform=${platform}`);
    await player.page.evaluate(() => vantreth.drawEvery(30_000));
    const hasSdk = !WITH_ACCOUNT_FORM.includes(platform);
    if (!hasSdk) await signIn(player, platform);
    await player.until('a name is proposed', () => Reflect.get(vantreth.find('inputName') ?? {}, 'text'));
    await player.tap('CreateRoleView/btnStart');
    await entered(player);

    if (hasSdk) {
      await player.page.evaluate(
        id => vantreth.services.rechargeService.playerRechargeOrder(id, {}),
        SIX_YUAN,
      );
      await player.until('the diamonds come', () => vantreth.services.playerService.userInfo.balance === 66);
    }
    // A shell writes every sound that it plays as an error.
    expect(player.errors.filter(line => !/^sound\/.*\.mp3$/.test(line))).toEqual([]);
  },
);
