import { ResultCode } from '@/net/ResultCode';
import { refuse } from '../kit/refuse';

/** The whole numbers typed after a GM command. Refuses anything else, and fewer than are needed. */
export function gmNumbers(param: string, needed = 1): number[] {
  const words = param.split(/[\s,，]+/).filter(word => word !== '');
  if (words.length < needed || !words.every(word => /^-?\d{1,10}$/.test(word))) refuse(ResultCode.BadRequest);
  return words.map(Number);
}
