import { TestClient } from '@server/testing/TestClient';
import { describe, expect, test, vi } from 'vitest';
import { TEAM_WINDOW } from '@/core/const/adventure/teamdungeon';
import { LocationIds } from '@/core/const/LocationIds';
import { LocationUtil } from '@/game/view/LocationUtil';
import { msgTeamdungeon } from '@/generated/messages';
import { ServiceCenter } from '@/services/ServiceCenter';
import { linksOf } from './support/links';
import { type Play, play } from './support/play';
import { opening } from './support/waiting';

const { Battle, Boss, Chat, JZLX } = LocationIds;

/** Taps the link of the newest line in the chat window. */
async function follow(game: Play): Promise<void> {
  if (!game.isOpen(Chat.ChatMainView)) await game.open(Chat.ChatMainView);
  await game.pass(300, 100);
  await game.tap(linksOf(game.find('chatList/htmlTxt')!)[0]);
  await game.pass(300, 100);
}

describe("the features' links in the chat window", { timeout: 120_000 }, () => {
  test("lead to the war, to its guardian's island and to the one that is raided; after its end, nowhere", async () => {
    const game = await play('rich', { mainScreen: true });
    const { chatService, jzlxService } = ServiceCenter;
    await game.gm('war', 'open');
    await follow(game);
    expect(game.isOpen(JZLX.JZLXServiceMainView)).toBe(true);
    await game.tap('imageBack');

    await game.gm('war', 'city', 2);
    for (const step of ['boss', 'gather', 'attack']) {
      await game.gm('war', step);
      await follow(game);
      const { sid } = chatService.getNewChatInfo()!;
      const isHome = jzlxService.getEnterSid() === jzlxService.getJzlxInfo().mainSid;
      expect([game.isOpen(JZLX.JZLXCityMainView), isHome], step).toEqual([true, step === 'boss']);
      if (!isHome) expect(jzlxService.getEnterSid()).toBe(sid);
      LocationUtil.shared.removeLocationView(JZLX.JZLXCityMainView);
    }

    await game.gm('war', 'close');
    await follow(game);
    expect([game.isOpen(JZLX.JZLXCityMainView), game.tips().at(-1)]).toEqual([false, '活动未开启']);
  });

  test("lead into a team, whose battle the chat doesn't cover", async () => {
    const game = await play('rich', { mainScreen: true });
    const leader = await TestClient.enter(game.world, 'lv30');
    await leader.ask(msgTeamdungeon.CSTeamdungeonCreate, { dungeonId: 12030 });
    await follow(game);
    expect(game.isOpen(TEAM_WINDOW)).toBe(true);
    await leader.ask(msgTeamdungeon.CSTeamdungeonBattle);
    await opening(game, Battle.CoreBattleUI);
    expect(game.isOpen(Chat.ChatMainView)).toBe(false);
  });

  test('lead into no team from a field on which its battle could not be shown', async () => {
    const game = await play('rich', { mainScreen: true });
    const leader = await TestClient.enter(game.world, 'lv30');
    await leader.ask(msgTeamdungeon.CSTeamdungeonCreate, { dungeonId: 12030 });
    vi.spyOn(LocationUtil.shared, 'getMainPanelLocId').mockReturnValue(Boss.BossMapUIView);
    await follow(game);
    expect([game.sent(msgTeamdungeon.CSTeamdungeonJoin), game.tips().length]).toEqual([[], 1]);
  });
});
