import type { Player } from './Player';

const LOOK_MS = 600;
const LOOKS_TO_WAIT = 4;
const MOST_LOOKS = 3000;

/** Taps a new role through its first tasks; answers with the task it has come to, and with where it tapped. */
export async function followFinger(player: Player, tasks: number) {
  await player.finds('开始游戏');
  await player.page.evaluate(() => vantreth.drawEvery(60_000));
  const places: { x: number; y: number }[] = [];
  let task = 1;
  for (let looks = 1; task <= tasks && looks < MOST_LOOKS; looks++) {
    await player.pass(LOOK_MS);
    const seen = await player.page.evaluate(glance, looks % LOOKS_TO_WAIT === 0);
    task = seen.task;
    if (!seen.place) continue;
    places.push(seen.place);
    await player.page.mouse.click(seen.place.x, seen.place.y);
  }
  return { task, places };
}

/** Runs in the page: the current task, and where to tap: where the guide points, else what leads back to the task box. */
function glance(mayTryOthers: boolean) {
  const { mainGuide, mainUI } = vantreth.byName('GameMainScript')!.shared!;
  const { busy, openIds } = vantreth.byName('LocationUtil')!.shared;
  // The story's map and scroll and the offer of equipment stand beside a lesson, and battles end by themselves.
  const isInTheWay = openIds.some(id => id > 10_000 && ![300401, 400001, 400002].includes(id));
  const wayBack = (isInTheWay && vantreth.find('btnClose')) || mainUI!.getGuideNode(0);
  const pointedAt = mainGuide!.pointedAt;
  const isMessage = mayTryOthers && !pointedAt && vantreth.find('点击空白处关闭');
  const node = pointedAt ?? (mayTryOthers ? wayBack : undefined);
  // The window of the last tap may still wait behind one that loads without an overlay.
  const mayTap = node?.isShown && !busy;
  const middle = mayTap ? node.toGlobal({ x: node.width / 2, y: node.height / 2 }) : undefined;
  const target = middle && vantreth.stage.toWindow.apply(middle);
  const place = isMessage ? { x: 5, y: innerHeight / 2 } : target && { x: target.x, y: target.y };
  return { task: vantreth.services.taskService.getCurTaskId()!, place };
}
