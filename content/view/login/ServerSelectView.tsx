/*
 * A popup for choosing a server: groups on the left, the servers on the right, and a legend of the
 * state colours below.
 */
import { HBox, Image, Note, Paper, Popup, VirtualList } from '@content/kit';
import { Dimmed } from './pieces';

/**
 * The balls are the ones LoginGateView shows for a server's state, so a colour must mean the same
 * in both.
 */
const LEGEND = [
  ['atlas/login/state-green.png', '流畅'],
  ['atlas/login/state-red.png', '火爆'],
  ['atlas/login/state-grey.png', '维护'],
];

/**
 * The lists fill the sheet's width of 640: 16 + 168 + 14 + 426 + 16.
 */
export default (
  <Dimmed script="game/login/script/ServerSelectViewScript">
    <Popup title="选择区服" size={[680, 800]}>
      <Paper inset={[60, 20, 72, 20]}>
        <VirtualList
          id="groupList"
          item="prefab/login/ServerItemButton"
          cell={[168, 72]}
          at={[16, 18, 168, 632]}
        />
        <VirtualList
          id="serverList"
          item="prefab/login/ServerItem"
          cell={[426, 92]}
          at={[198, 18, 426, 632]}
        />
      </Paper>
      <HBox gap={36} centerX={0} bottom={26}>
        {LEGEND.map(([skin, words]) => (
          <HBox gap={6} align="center">
            <Image skin={skin} />
            <Note text={words} />
          </HBox>
        ))}
      </HBox>
    </Popup>
  </Dimmed>
);
