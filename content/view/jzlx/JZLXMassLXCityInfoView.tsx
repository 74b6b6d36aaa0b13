/*
 * A popup about the hall: who holds it, on a pill in the banner, and how far each server has come
 * in attacking it, with the battle button below.
 */
import { GoldButton, Image, ink, Note, piece, RimText, TopBanner } from '@content/kit';
import { LIST_X, ListPopup, MIDDLE, RankTable, warScript } from './pieces';

/**
 * The left inset of 56 keeps labDes3 clear of imageRank, which is 56 wide. labDes2 and imageBattle
 * overlap at the foot, so they are readable only when one of them is shown.
 */
export default (
  <ListPopup title="决战凌霄" height={860} script={warScript('JZLXMassLXCityInfoScript')}>
    <TopBanner picture="bg_jzlx_hall.jpg" title="凌霄殿" at={[LIST_X, 58]} height={200}>
      <Image id="ImageOccpy" skin={piece('pill')} at={[24, 96, 350, 44]}>
        <RimText id="labDes3" stroke={0} color={ink.heading} inset={[0, 14, 0, 56]} {...MIDDLE} />
        <Image id="imageRank" size={[56, 62]} x={0} centerY={4} />
      </Image>
    </TopBanner>
    <RankTable
      item="JZLXSignupSimpleItem"
      headings={['服务器名', '攻略进度']}
      empty="尚无服务器来犯"
      y={270}
      height={420}
    />
    <Note id="labDes1" text="多服可同时开启战斗，先胜者获得凌霄殿占领权" centerX={0} bottom={128} />
    <RimText id="labDes2" text="占领中" fontSize={36} color={ink.goodOnLacquer} centerX={0} bottom={50} />
    <GoldButton id="imageBattle" plate="l" caption="开 战" centerX={0} bottom={26} />
  </ListPopup>
);
