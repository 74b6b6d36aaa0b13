/*
 * Sets a calling townsman beside a chest, with a shop in the distance, and makes two tags for
 * bids.
 */
import { chest } from '../../land/chest';
import { shop } from '../../land/house';
import { place, scaled } from '../../pen/svg';
import type { Picture } from '../../picture';
import { actor, townsman } from '../../place/actors';
import { banner, type Motif } from '../../place/scenery';
import { tagged } from '../../ui/title';

export const about = "The market: its banner, and the marks of the player's own bid";

/**
 * The chest is joined after the townsman and would cover him if the two were moved together.
 */
const auctioneer: Motif = () =>
  actor(townsman(3003), { x: -52, y: -2, does: 'hails' }) + place(62, 6, chest(), scaled(0.74));

export const pictures: Picture[] = [
  banner('bg_paimai.jpg', 'ember', auctioneer, 190, { afar: () => shop('奇珍', '#8E1F1A') }),
  tagged('atlas/mall/wz_wojia.png', '我的价', 'red'),
  tagged('atlas/mall/wz_cyjj.png', '参与竞价', 'jade'),
];
