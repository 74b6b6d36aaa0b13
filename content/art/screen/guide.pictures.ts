import { pictures as portraits } from '../figure/portraits.pictures';
import { alias, type Picture } from '../picture';

export const about = 'The two leads as they appear in talks';

export const pictures: Picture[] = [3, 4].map(number =>
  alias(
    `atlas/xinshou/Icon_xs${number}.png`,
    portraits.find(({ path }) => path.endsWith(`/Half_${number}.png`))!,
  ),
);
