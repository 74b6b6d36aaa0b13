/** The texts that the rows of the tables look up by themselves. */
export const texts = {
  'equippart.Helmet': '头盔',
  'equippart.Weapon': '武器',
  'equippart.Necklace': '项链',
  'equippart.Wrister': '护腕',
  'equippart.Ring': '戒指',
  'equippart.Boots': '战靴',
  'equippart.Belt': '腰带',
  'equippart.Armour': '铠甲',
  'shop.limitdes1': '每周限购',
  'shop.limitdes2': '每日限购',
  'shop.limitdes3': '每月限购',
  'shop.limitdes4': '限购',
  'materialcopy.openDec': '{p0}级开启',
  'materialcopy.openDec2': '{p0}转开启',
};
