/*
 * Shows an island's figures and one button whose meaning depends on how far a raid on that island
 * has come. updateView works out the step and stores it with the island's sid, and a tap acts on
 * these stored values. Guarding only opens a list. The other steps pass through the plunder check,
 * which runs the action it is given at once, after a question, or not at all.
 */
import { GameConst } from '@/core/const/GameConst';
import { LocationIds } from '@/core/const/LocationIds';
import { Tips } from '@/core/Tips';
import { LANG } from '@/core/text/LANG';
import { Label, Node, node, Script } from '@/engine';
import { AlertAnswer, AlertUtil } from '@/game/view/AlertUtil';
import { LocationUtil } from '@/game/view/LocationUtil';
import type { msgJuezhanlingxiao } from '@/generated/messages';
import { JzlxUtil } from '@/services/jzlx/JzlxUtil';
import { ServiceCenter } from '@/services/ServiceCenter';

/**
 * The values from Launch to Attack, 0 to 4, are indexes into CAPTIONS, so a new step must keep
 * both in the same order. Wait comes last because it has no caption.
 */
enum Step {
  Launch,
  Join,
  Guard,
  Enter,
  Attack,
  /** Joined, and too few have come yet: there is no button. */
  Wait,
}

/**
 * In the order of Step: Guard is 2 and so reads 'jzlx.massdes3'.
 */
const CAPTIONS = ['jzlx.massdes6', 'jzlx.massdes2', 'jzlx.massdes3', 'jzlx.massdes5', 'jzlx.massdes1'];
/** How far the count and the button move apart where both show. */
const SPREAD = { count: -38, button: 22 };

/** The island's figures, and the one button that guards it or leads through a raid on it. */
export class JZLXMassInfoScript extends Script {
  labServiceName = node(Label);
  labScore = node(Label);
  labDefNum = node(Label);
  labDefPower = node(Label);
  labMassNum = node(Label);
  labDes = node(Label);
  imageBtn = node(Node);
  labBtnDes = node(Label);

  #sid = '';
  #step = Step.Launch;

  override onAwake(): void {
    this.onClick(this.imageBtn, this.#act);
  }

  updateView({ sid, boom, defendNum, defendPower }: msgJuezhanlingxiao.Island): void {
    const { jzlxService } = ServiceCenter;
    const step = stepOn(sid);
    this.#sid = sid;
    this.#step = step;
    this.labServiceName.text = sid;
    this.labScore.text = boom;
    this.labDefNum.text = defendNum;
    this.labDefPower.text = `${LANG('jzlx.defpower')}：${defendPower}`;
    this.labDes.text = LANG('jzlx.massdes8');
    // On the own island without a defence this hint takes the button's place, as the button hides
    // whenever the hint shows.
    this.labDes.visible = step === Step.Guard && !jzlxService.isHaveDef();
    this.labMassNum.text = LANG('jzlx.massdes4', jzlxService.getMassInfoBySid(sid)?.uids.length ?? 0);
    this.labMassNum.visible = step === Step.Join || step === Step.Wait;
    // Only Join shows count and button together, so they move to -38 and 22. In Wait the count
    // stands alone at 0.
    this.labMassNum.centerY = step === Step.Join ? SPREAD.count : 0;
    this.imageBtn.visible = step !== Step.Wait && !this.labDes.visible;
    this.imageBtn.centerY = step === Step.Join ? SPREAD.button : 0;
    if (step !== Step.Wait) this.labBtnDes.text = LANG(CAPTIONS[step]);
  }

  async #act(): Promise<void> {
    if (!JzlxUtil.needSect()) return;
    const { jzlxService: service } = ServiceCenter;
    // Copied at the tap, since updateView may bring another island while an answer is awaited.
    const sid = this.#sid;
    const enter = async () => {
      if (await this.whileEnabled(service.juezhanlingxiaoMassEnter(sid)))
        JzlxUtil.enterMap(LocationIds.JZLX.JZLXMassAttackMapUIView, { sid });
    };
    // Attacking and entering are two requests from one tap. The map opens only if both answers are
    // truthy.
    const attack = async () => {
      if (await this.whileEnabled(service.juezhanlingxiaoMassAttack(sid))) await enter();
    };
    switch (this.#step) {
      case Step.Launch:
        // Only a member with the isEnroll right can launch. Joining asks for no such right.
        if (ServiceCenter.sectService.getUserSectInfo().rights?.isEnroll)
          await this.#checkPlunder(() => service.juezhanlingxiaoMassLaunch(sid));
        else Tips.shared.showTips(LANG('sect.powerdes'));
        break;
      case Step.Join:
        await this.#checkPlunder(() => service.juezhanlingxiaoMassJoin(sid));
        break;
      case Step.Guard:
        LocationUtil.shared.showLocationView(LocationIds.JZLX.JZLXDefMemeberListView);
        break;
      case Step.Enter:
        // The button shows Enter to whoever sees a mass that has attacked, so whether this player
        // may go in is settled only here.
        if (JzlxUtil.userIsCanAttackService(sid)) await this.#checkPlunder(enter);
        else Tips.shared.showTips(LANG('jzlx.gltf.joinAlready'));
        break;
      case Step.Attack:
        await this.#checkPlunder(attack);
    }
  }

  /** Past the day's limits only the holder of the hall can be raided, and for nothing but the hall. */
  async #checkPlunder(goOn: () => Promise<unknown>): Promise<void> {
    const { beRobSids, robNum, lingxiaoOccupy } = ServiceCenter.jzlxService.getJzlxInfo();
    const isPlundered = beRobSids.includes(this.#sid);
    // Both conditions are needed: a listed island fails even with raids left, and a robNum equal
    // to the limit fails too.
    if (!isPlundered && robNum < GameConst.JZLX_plunder_times) await goOn();
    else if (lingxiaoOccupy?.sid === this.#sid)
      AlertUtil.show(LANG('jzlx.gltf.glLxd'), { handler: answer => answer === AlertAnswer.Ok && goOn() });
    else
      Tips.shared.showTips(
        isPlundered ? LANG('jzlx.gltf.strategyAlready1') : LANG('jzlx.gltf.noStrategyTime2'),
      );
  }
}

/**
 * The order of the tests matters. The own island is settled before any mass is looked up, and a
 * mass that has attacked gives Enter before membership is asked, so outsiders get that step too.
 */
function stepOn(sid: string): Step {
  const { jzlxService, playerService } = ServiceCenter;
  if (sid === jzlxService.getJzlxInfo().mainSid) return Step.Guard;
  const mass = jzlxService.getMassInfoBySid(sid);
  if (!mass) return Step.Launch;
  if (mass.isAttack) return Step.Enter;
  if (!mass.uids.includes(playerService.userInfo.uid)) return Step.Join;
  // Reaching the minimum is enough: if it were 3, two members would wait and the third would bring
  // the attack button.
  return mass.uids.length >= GameConst.JZLX_att_min ? Step.Attack : Step.Wait;
}
