/*
 * Lists the skeletons to build for every mount in the cast: templates of its pieces for play, and
 * one template each of body and head for show.
 */
import { MOUNTS } from './cast';
import { MOUNT_FIGURES } from './looks/mounts';
import type { Mount } from './mount/mounts';
import type { Figure } from './skeleton/Figure';
import { FILES, mapTemplates, showTemplate } from './skeleton/templates';
import type { SkeletonSource } from './source';

export const about = 'Mounts, in a body behind the rider and a head in front';

function pieceTemplates(id: number, piece: keyof Mount, figure: Figure): SkeletonSource[] {
  return mapTemplates(figure, {
    prefix: `mount/mount_${piece}_`,
    id,
    files: FILES.mount,
    atlas: `figure_${id}`,
  });
}

export const skeletons: SkeletonSource[] = MOUNTS.flatMap(({ id, pieces }) => {
  const { body, head } = MOUNT_FIGURES[id];
  // A mount of one piece gets no head template for play, yet its head is still shown, since
  // floating mounts carry a few glints there.
  return [
    ...pieceTemplates(id, 'body', body),
    ...(pieces === 2 ? pieceTemplates(id, 'head', head) : []),
    showTemplate(`mount_body_${id}`, body, `show_${id}`),
    showTemplate(`mount_head_${id}`, head, `show_${id}`),
  ];
});
