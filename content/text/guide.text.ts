/**
 * A hint that sends a player who is too weak off to train first.
 */
export const texts = {
  'xsyd.qrdldh': '前路妖气渐浓，少侠莫急。多去历练、换上好装备，战力够了再来闯关。',
};
