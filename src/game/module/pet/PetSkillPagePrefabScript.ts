/*
 * Lays out one page of the strip at its own offset and deals the books to the cells. On a short
 * last page the leftover cells get undefined and hide their book.
 */
import type { PetSkillDefine } from '@/config/rows/pet';
import { nodes, Script } from '@/engine';
import { type BookReader, PetSkillStudyPrefabScript } from './PetSkillStudyPrefabScript';

export const BOOKS_A_PAGE = 9;

/** Nine books. */
export class PetSkillPagePrefabScript extends Script {
  cells = nodes(PetSkillStudyPrefabScript, BOOKS_A_PAGE);

  updateView(reader: BookReader, page: number, books: readonly PetSkillDefine[]): void {
    this.node.x = page * this.node.width;
    for (const [index, cell] of this.cells.entries()) cell.updateView(reader, books[index]);
  }
}
