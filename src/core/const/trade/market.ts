export enum MarketType {
  Server = 1,
  Sect = 2,
}

export enum BuyType {
  BuyOut = 1,
  Bid = 2,
}

export enum MarketFilter {
  All = 0,
  Equips = 1,
  Others = 2,
}

/** The function that opens the market window. */
export const MARKET_FUNCTION = 14;

export enum MarketRefusal {
  Gone = 8201,
  Outbid = 8202,
  OwnListing = 8203,
  AlreadyAhead = 8204,
  NotEnoughIngots = 8205,
  LotExpired = 8206,
  TooManyListings = 8207,
  NoSect = 8208,
}

/** Rows of cfgMail. */
export enum MarketMail {
  Won = 820000001,
  Outbid = 820000002,
  Sold = 820000003,
  Unsold = 820000004,
}

/** The deed of looking through the listings. */
export const MARKET_VISIT = 28_200;
