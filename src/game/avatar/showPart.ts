import type { MovieClipScript } from '@/framework/avatar/MovieClipScript';

/** Shows a skeleton in the box of one part of a figure; without one the box is hidden. */
export function showPart(part: MovieClipScript, url: string | undefined): void {
  part.node.visible = url !== undefined;
  if (url !== undefined && url !== part.getMovieClip()?.url) part.setSkin(url, part.group);
}
