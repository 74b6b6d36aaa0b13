/*
 * Loads a skeleton file by typed id, lists its actions and plays the one chosen. Importing starts
 * the load and a timer; when the timer fires, the actions are read from whatever skeleton has
 * arrived by then. Closing the window drops both the timer and the loaded files.
 */
import { ResPath } from '@/core/const/ResPath';
import { DragonBonesRes } from '@/core/skeleton/DragonBonesRes';
import { Tips } from '@/core/Tips';
import { Button, Dropdown, node, TextInput, timers } from '@/engine';
import { MovieClipScript } from '@/framework/avatar/MovieClipScript';
import { CustomRadio } from '@/framework/ui/CustomRadio';
import { ViewScriptBase } from '@/game/view/ViewScriptBase';

/**
 * Names the resource group under which files are loaded, so that onDisable can release them all at
 * once.
 */
const GROUP = 'avatarTest';
/** How long a file is given to arrive. */
const LOAD_MS = 1000;

/** A developers' window that plays the actions of any avatar file. */
export class AvataTestScript extends ViewScriptBase {
  inputId = node(TextInput);
  btnImport = node(Button);
  listActions = node(Dropdown);
  checkLoop = node(CustomRadio);
  btnPlay = node(Button);
  boxShow = node(MovieClipScript);

  override onAwake(): void {
    this.checkLoop.selected = true;
    this.onClick(this.btnImport, this.#import);
    this.onClick(this.btnPlay, this.#play);
    this.listen(this.listActions, 'change', this.#choose);
  }

  override onDisable(): void {
    // Without this, a wait begun just before closing would still fire and touch a closed window.
    timers.clearAll(this);
    DragonBonesRes.shared.clearGroup(GROUP);
  }

  #import(): void {
    const id = this.inputId.text.trim();
    if (!id) {
      Tips.shared.showTips('请出入AvatarId');
      return;
    }
    this.boxShow.setSkin(`${ResPath.DragonboneBase}avatar/${id}.sk`, GROUP);
    timers.once(this, LOAD_MS, this.#listActions);
  }

  #listActions(): void {
    const skeleton = this.boxShow.getMovieClip()?.skeleton;
    if (!skeleton) {
      Tips.shared.showTips('动画还未加载完毕请等待');
      return;
    }
    // The selection is cleared before the labels change, so an index from the previous file does
    // not carry over to the new list.
    this.listActions.selectedIndex = -1;
    this.listActions.labels = skeleton.actions;
  }

  #choose(): void {
    const action = this.listActions.selectedLabel;
    // Clearing the selection leaves no label, and there is then nothing to play.
    if (!action) return;
    console.log('选择动画:', action);
    this.boxShow.changeAction(action);
  }

  /** Setting the loop plays the chosen action again. */
  #play(): void {
    this.boxShow.setLoop(this.checkLoop.selected);
  }
}
