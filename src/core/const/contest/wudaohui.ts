import { TimesId } from '../TimesId';

/** The state of the weekly tournament. */
export enum WudaohuiStatus {
  /** The server is still matching. */
  Unopen = 0,
  Close = 1,
  Qualifying = 2,
  Top8 = 3,
  Top4 = 4,
  Top2 = 5,
  Top1 = 6,
}

/** From the first day of the qualifying until the final is decided. */
export const isRunning = (status: WudaohuiStatus) => status >= WudaohuiStatus.Qualifying;

/** The function that lets a player take part. */
export const WUDAOHUI_FUNCTION = 7000012;

export const KNOCKOUT_PLAYERS = 16;
export const WINS_A_MATCH = 3;
/** The places in the forecast of the qualifying's best. */
export const FORECAST_SLOTS = 8;

export enum WudaohuiMail {
  Qualifying = 700104000,
  Knockout,
  Popularity,
  Score,
  Top8Forecast,
  KingForecast,
  Flowers,
}

/** The target task after which the tournament is first queried. */
export const WudaohuiOpenTaskId = 24;

/** In spite of its name the revivals in the cities of the sect war, which are bought without a question. */
export const WudaohuiTimesId = TimesId.JuezhanlingxiaoCityRelive;
