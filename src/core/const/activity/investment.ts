/*
 * Ties each investment plan to its product and price through `Act26Plan` keys.
 */
import { Act26Plan } from './activity';

export const PLAN_PRODUCTS = { [Act26Plan.Enjoy]: 100801, [Act26Plan.Glory]: 100802 };

/** In yuan. */
export const PLAN_PRICES = { [Act26Plan.Enjoy]: 98, [Act26Plan.Glory]: 68 };

export const INVESTMENT_FUNCTION = 8063001;
