/*
 * Shows the world map as a wide strip of pictures that the player drags sideways, with layers for
 * chapter pictures and names on top.
 */
import { Box, bigPicture, Image, Note, PAGE_WIDTH, Panel, piece, prefab, Script, Window } from '@content/kit';

const [PICTURE, HEIGHT] = [720, 1000];
/**
 * These numbers name the files and set the places: picture 3 lies at 2 * 720 = 1440, and four make
 * a strip of 2880. They must run from 1 without gaps.
 */
const PICTURES = [1, 2, 3, 4];

export default (
  <Window id="MainCopyChapterView" title="三界舆图" height={1124}>
    <Script
      of="game/module/maincopy/MainCopyChapterViewScript"
      chapterPrefab={prefab('prefab/maincopy/MainCopyChapter')}
    />
    <Panel
      id="panelMap"
      at={[18, 60, PAGE_WIDTH, HEIGHT]}
      axis="horizontal"
      rollRatio={0.9}
      wheel={false}
      elastic={false}
    >
      <Box id="boxBigMap" size={[PICTURES.length * PICTURE, HEIGHT]}>
        {PICTURES.map(n => (
          <Image skin={bigPicture(`bg_maincopy_${n}.jpg`)} at={[(n - 1) * PICTURE, 0, PICTURE, HEIGHT]} />
        ))}
        <Box id="pictureLayer" inset={0} touch="through" />
        <Box id="nameLayer" inset={0} touch="none" />
      </Box>
    </Panel>
    <Image skin={piece('picture-frame')} at={[17, 59, PAGE_WIDTH + 2, HEIGHT + 2]} touch="none" />
    <Note text="左右滑动查看舆图，通关本章后可前往下一章" centerX={0} bottom={24} />
  </Window>
);
