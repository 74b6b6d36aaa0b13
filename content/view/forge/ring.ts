import { PAGE_WIDTH } from '@content/kit';

/** The middles of the eight parts round a stage, in the order of the cycle: clockwise from the top. */
export function ring(centreY: number, [across, upright]: [number, number]): [x: number, y: number][] {
  return Array.from({ length: 8 }, (_, position) => {
    const angle = (position * Math.PI) / 4;
    return [
      Math.round(PAGE_WIDTH / 2 + across * Math.sin(angle)),
      Math.round(centreY - upright * Math.cos(angle)),
    ];
  });
}
