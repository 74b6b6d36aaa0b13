/*
 * Declares one red dot, lit while either xuanwudao counter has something left.
 */
import { declareRedDots } from '../redball/declareRedDots';
import { ServiceCenter } from '../ServiceCenter';

declareRedDots({ checks: { 680100: () => ServiceCenter.xuanWuDaoService.checkXuanWuDaoRedState() } });
