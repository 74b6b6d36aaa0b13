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

/** Runs in the page: the current task, and where the guide points or else the task box is. */
function glance(mayTryTaskBox: boolean) {
  const { mainGuide, mainUI } = vantreth.byName('GameMainScript')!.shared!;
  const node = mainGuide!.pointedAt ?? (mayTryTaskBox ? mainUI!.getGuideNode(0) : undefined);
  // The window of the last tap may still wait behind one that loads without an overlay.
  const mayTap = node?.isShown && !vantreth.byName('LocationUtil')!.shared.busy;
  const middle = mayTap ? node.toGlobal({ x: node.width / 2, y: node.height / 2 }) : undefined;
  // A message that waits for a tap beside it, as when a capture fails.
  const isTold = mayTryTaskBox && !node?.isShown && vantreth.find('点击空白处关闭');
  const place = isTold ? { x: 5, y: innerHeight / 2 } : middle && vantreth.stage.toWindow.apply(middle);
  return { task: vantreth.services.taskService.getCurTaskId()!, place: place && { x: place.x, y: place.y } };
}
