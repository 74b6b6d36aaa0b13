/*
 * Dresses roles outside normal play: one GM command for each kind of look, and a set of looks for
 * the prepared accounts. Both take their candidates from `choices` and put them on with
 * `showLook`. The role's card also carries the label that is currently shown.
 */
import { msgPlayer } from '@/generated/messages';
import { ResultCode } from '@/net/ResultCode';
import { feature, type GmCommand } from '../../kit/feature';
import type { Role } from '../../kit/Role';
import { refuse } from '../../kit/refuse';
import { gmNumbers } from '../../ledger/gmNumbers';
import { LOOK_KINDS, type LookKind, showLook, wardrobe } from '../../ledger/lineup/looks';
import { recompute } from '../../ledger/power';

const NAMES: Record<LookKind, string> = {
  clothes: '时装',
  weapon: '武器',
  wing: '翅膀',
  mount: '坐骑',
  spirit: '精灵',
  title: '称号',
  label: '头衔',
};

/** The label before a role's name, the looks of the prepared accounts, and the GM's words that dress a role. */
export default feature({
  gm: Object.fromEntries(LOOK_KINDS.map(kind => [kind, lookCommand(kind)])),

  card: role => ({ label: wardrobe(role, 'label').shown }),

  onPrepare(role, account) {
    // Only the first fitting weapon and wing; if a kind has no rows, undefined is passed, the same
    // as taking the look off.
    if (account === 'lv30')
      for (const kind of ['weapon', 'wing'] as const) showLook(role, kind, choices(role, kind)[0]?.id);
    if (account !== 'rich') return;
    // Each look replaces the one before it, so the last row of a kind is the one left showing.
    for (const kind of LOOK_KINDS) {
      for (const { id } of choices(role, kind)) showLook(role, kind, id);
    }
  },
});

/** The looks of a kind that fit the role; the clothes that everybody starts in are none. */
function choices(role: Role, kind: LookKind): { id: number; name: string }[] {
  const { userContainer: user, spiritContainer } = role.tables;
  // Clothes and weapons belong to one lead and are filtered by it; the other kinds fit everybody.
  const rows = {
    clothes: user.userClothesMap.where({ lead: role.leadid, isshow: 1 }),
    weapon: user.userWeaponMap.where({ lead: role.leadid }),
    wing: user.wingSkinMap.values(),
    mount: user.mountSkinMap.values(),
    spirit: spiritContainer.spiritMap.values(),
    title: user.titleMap.values(),
    label: user.labelMap.values(),
  }[kind];
  return rows.map(row => row.cfgData);
}

function lookCommand(kind: LookKind): GmCommand {
  return {
    param: '',
    desc: `换上${NAMES[kind]}：ID（0 为卸下）；留空则列出可选的`,
    run(role, param) {
      const looks = choices(role, kind);
      // An empty parameter only prints the list; nothing is changed.
      if (param === '') return looks.map(({ id, name }) => `${id}=${name}`).join('，');
      const [id] = gmNumbers(param);
      // 0 becomes undefined, which takes the look off. Any other id must be among the role's own
      // choices, so clothes of the other lead are refused.
      const look =
        id === 0 ? undefined : (looks.find(choice => choice.id === id) ?? refuse(ResultCode.NotFound));
      showLook(role, kind, look?.id);
      recompute(role);
      // Sends the number as typed, so taking the label off reports 0.
      if (kind === 'label') role.push(msgPlayer.SCPlayerLabelChange, { label: id });
      return look ? `已换上 ${look.name}` : `已卸下${NAMES[kind]}`;
    },
  };
}
