/*
 * Runs the GM console. The command list is fetched in prepare and turned into dropdown labels in
 * onAwake, so the query has to finish first. Choosing an entry copies the command into the input
 * fields, and sending reads those fields, which means a command may also be edited or typed by
 * hand. The answer can carry a text, a battle to play and a scene to go to.
 */
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { Button, Dropdown, Label, loader, node, pool, scenes, stage, TextInput } from '@/engine';
import { LocationUtil } from '@/game/view/LocationUtil';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';
import { type msgBattle, msgGm } from '@/generated/messages';
import { NetManager } from '@/net/NetManager';
import { RequestError } from '@/net/RequestError';
import { goToMap } from '../map/goToMap';

const STATISTICS = 'STAT';
const DEBUG_PANEL = 'DEBUG';
const NONE = -1;

/** The GM console: lists the server's commands, sends one and shows the answer. */
export class GMMainScript extends ViewScriptBase {
  comboCmds = node(Dropdown);
  inputCmd = node(TextInput);
  inputParam = node(TextInput);
  labelParam = node(Label);
  labelDesc = node(Label);
  textResult = node(TextInput);
  btnSend = node(Button);
  btnClear = node(Button);

  #commands: readonly msgGm.Command[] = [];

  /** It opens for an account without the right too, with the local entries only. */
  protected override async prepare(): Promise<void> {
    try {
      this.#commands = (await NetManager.asyncRequest(msgGm.CSGmQuery)).data.cmds;
    } catch (error) {
      // A refusal by the server is swallowed and leaves the command list empty; a lost request or
      // any other error is thrown on.
      if (!(error instanceof RequestError) || error.lost) throw error;
    }
  }

  override onAwake(): void {
    this.comboCmds.labels = [...this.#commands.map(command => command.order), STATISTICS, DEBUG_PANEL];
    this.listen(this.comboCmds, 'change', this.#onChosen);
    this.onClick(this.btnSend, this.#send);
    this.onClick(this.btnClear, this.#clear);
  }

  override onEnable(): void {
    console.log('loader time-out', loader.timeout);
    console.log(
      'scenes',
      scenes.all.map(scene => scene.name),
    );
    console.log('pool', pool.sizes);
    // Logged before the release below, so the list still includes the paths about to be dropped.
    for (const path of loader.paths) console.log(`-->${path}`);
    loader.releaseUnused();
  }

  #onChosen(): void {
    const order = this.comboCmds.selectedLabel;
    if (order === undefined) return;
    // Without a selection, the same entry can be chosen again.
    this.comboCmds.selectedIndex = NONE;
    // With the selection gone, the caption is what keeps the chosen order visible.
    this.comboCmds.caption = order;
    if (order === DEBUG_PANEL) stage.debugPanel = true;
    if (order === STATISTICS) stage.statistics = true;
    // If the server lists an order twice, the last one wins. The two local entries normally match
    // nothing here, and the inputs stay as they were.
    const command = this.#commands.findLast(listed => listed.order === order);
    if (!command) return;
    this.labelParam.text = command.param;
    this.labelDesc.text = command.desc;
    this.inputCmd.text = command.order;
    this.inputParam.text = command.param;
  }

  #send(): void {
    const [order, param] = [this.inputCmd.text, this.inputParam.text];
    // An empty order is stopped here and never reaches the server; an empty parameter is let
    // through.
    if (order === '') {
      console.log('参数不正确，发送GM失败');
      Tips.shared.showTips('命令为空!');
      return;
    }
    console.log('发送命令：', order, param);
    const onResult = ({ data }: { data: msgGm.SCGmDo }) => {
      // The window may be closed before the answer comes. Its text is then skipped, but a battle
      // or a change of scene still goes ahead.
      if (!this.destroyed) this.textResult.text = data.result;
      if (data.battle) play(data.battle);
      if (data.sceneId) goToMap(data.sceneId);
    };
    NetManager.getInstance().socketClient.request(msgGm.CSGmDo, { order, param }, { onResult });
  }

  #clear(): void {
    this.inputCmd.text = '';
    this.inputParam.text = '';
    this.textResult.text = '';
  }
}

function play(battle: msgBattle.Battle): void {
  const view = LocationIds.Battle.CoreBattleUI;
  // The battle view is removed through this handler when the battle ends.
  const endHandler = () => LocationUtil.shared.removeLocationView(view);
  LocationUtil.shared.showLocationView(view, { battle, endHandler });
}
