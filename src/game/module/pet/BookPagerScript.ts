/*
 * Turns a long list of skill books into a strip of pages, of which at most three are bound at a
 * time. The show method stores the reader and the books and binds the page nodes around the
 * current page; a swipe that is long enough slides the strip and binds them again. The current
 * page survives a new show, so a redraw by the reader doesn't throw the player back to the first
 * page.
 */
import type { PetSkillDefine } from '@/config/rows/pet';
import { Image, Node, node, nodes, pointer, Script, tweens } from '@/engine';
import { BOOKS_A_PAGE, PetSkillPagePrefabScript } from './PetSkillPagePrefabScript';
import type { BookReader } from './PetSkillStudyPrefabScript';

const SHORTEST_SWIPE = 20;
const TURN_MS = 200;

/** The skill books, turned page by page with a swipe. Three page nodes serve however many there are. */
export class BookPagerScript extends Script {
  boxPages = node(Node);
  boxDots = node(Node);
  pages = nodes(PetSkillPagePrefabScript, 3);

  #reader: BookReader | undefined;
  #books: readonly PetSkillDefine[] = [];
  #curPage = 0;
  #pressX: number | undefined;

  override onEnable(): void {
    this.listen(this.node, 'pointerdown', () => {
      this.#pressX = pointer.position.x;
    });
    for (const end of ['pointerup', 'pointerupoutside']) this.listen(this.node, end, this.#endSwipe);
  }

  show(reader: BookReader, books: readonly PetSkillDefine[]): void {
    this.#reader = reader;
    this.#books = books;
    this.#bind();
  }

  get #pageCount(): number {
    return Math.ceil(this.#books.length / BOOKS_A_PAGE);
  }

  #endSwipe(): void {
    const moved = pointer.position.x - (this.#pressX ?? pointer.position.x);
    this.#pressX = undefined;
    if (Math.abs(moved) <= SHORTEST_SWIPE) return;
    pointer.scrolled = true;
    // Dragging left turns forward: a move of -50 has the sign -1, so page 2 becomes page 3.
    const page = this.#curPage - Math.sign(moved);
    if (page < 0 || page >= this.#pageCount) return;
    this.#curPage = page;
    tweens.clear(this.boxPages);
    tweens.to(this.boxPages, { x: -page * this.node.width }, TURN_MS);
    this.#bind();
  }

  #bind(): void {
    // The window starts one page before the current one, so both neighbours are ready for a swipe.
    const first = Math.max(0, this.#curPage - 1);
    for (let page = first; page < first + this.pages.length; page++) {
      const books = this.#books.slice(page * BOOKS_A_PAGE, (page + 1) * BOOKS_A_PAGE);
      // The remainder keeps a page on its node while the window shifts. Going from page 1 to page
      // 2 moves the window from 0-2 to 1-3, and only node 0 changes, from page 0 to page 3.
      this.pages[page % this.pages.length].updateView(this.#reader!, page, books);
    }
    while (this.boxDots.nodes.length < this.#pageCount) this.boxDots.addChild(new Image());
    for (const [page, dot] of (this.boxDots.nodes as Image[]).entries())
      dot.skin = page === this.#curPage ? 'atlas/pet/tb_p_point1.png' : 'atlas/pet/tb_p_point0.png';
  }
}
