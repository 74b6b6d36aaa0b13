/*
 * Combines single pictures into captioned contact sheets and saves them as numbered PNG files in
 * build/shots. The first picture's size sets the grid for all, so the list needs at least one
 * file.
 */
import { basename } from 'node:path';
import { createCanvas, GlobalFonts, loadImage } from '@napi-rs/canvas';
import { writeWhole } from '../files';
import { ASSETS, inProject } from '../project';

const MOST_WIDTH = 1920;
const CAPTION_HEIGHT = 26;
const ROWS = 2;
const GAP = 4;

/** Lays pictures of one size side by side under their names, eight upright ones a sheet; answers with the files. */
export async function writeSheets(name: string, files: string[]): Promise<string[]> {
  GlobalFonts.registerFromPath(`${ASSETS}/font/Game.woff2`, 'Game');
  const pictures = await Promise.all(files.map(file => loadImage(file)));
  const [{ width, height }] = pictures;
  const columns = Math.min(files.length, width > height ? 2 : 4);
  // Cells shrink to fit but never grow: four pictures of 750 by 1334 get 480 each, and a height of
  // 854 plus 26 for the caption.
  const cellWidth = Math.min(width, Math.floor(MOST_WIDTH / columns));
  const cellHeight = Math.round((height * cellWidth) / width) + CAPTION_HEIGHT;

  const sheets: string[] = [];
  for (let first = 0; first < files.length; first += columns * ROWS) {
    const share = pictures.slice(first, first + columns * ROWS);
    // The last sheet is only as high as its rows: one row for up to four upright pictures.
    const canvas = createCanvas(columns * cellWidth, Math.ceil(share.length / columns) * cellHeight);
    const pen = canvas.getContext('2d');
    // Filled before fillStyle is set, so the ground has the canvas's default black.
    pen.fillRect(0, 0, canvas.width, canvas.height);
    Object.assign(pen, { font: '18px Game', fillStyle: '#ffffff', imageSmoothingQuality: 'high' });
    for (const [index, picture] of share.entries()) {
      const x = (index % columns) * cellWidth;
      const y = Math.floor(index / columns) * cellHeight + CAPTION_HEIGHT;
      // The last argument squeezes a long name into its cell.
      pen.fillText(basename(files[first + index], '.png'), x + GAP, y - 2 * GAP, cellWidth - 2 * GAP);
      pen.drawImage(picture, x, y, cellWidth - GAP, cellHeight - CAPTION_HEIGHT);
    }
    const file = inProject(`build/shots/${name}-${sheets.length + 1}.png`);
    writeWhole(file, await canvas.encode('png'));
    sheets.push(file);
  }
  return sheets;
}
