/*
 * One server in the login list, with state, name, role, level and a seal for recommended ones. The
 * row itself is the root, so places count from it.
 */
import { Image, ink, PaperText, Row } from '@content/kit';

/**
 * The pictures made from these share one id and one place, so their order, grey, green, red, is
 * all that tells them apart.
 */
const MARKS = ['atlas/login/state-grey.png', 'atlas/login/state-green.png', 'atlas/login/state-red.png'];

/**
 * The name may reach 62 + 210 = 272 before it shrinks, which keeps it clear of the role picture at
 * 294.
 */
export default (
  <Row size={[426, 92]} script="game/login/script/ServerItemScript">
    {MARKS.map(skin => (
      <Image id="statusMarks" skin={skin} x={20} centerY={-1} />
    ))}
    <PaperText id="labName" fontSize={26} bold width={210} shrink x={62} centerY={-1} />
    <Image id="imgRole" skin="atlas/login/btn-account.png" size={[40, 41]} right={92} centerY={0} />
    <PaperText id="labLevel" fontSize={22} color={ink.quietOnPaper} x={340} centerY={0} />
    <Image id="imgRecommend" skin="atlas/login/seal-recommended.png" right={10} top={0} />
  </Row>
);
