import type { msgJuezhanlingxiao } from '@/generated/messages';
import { eventName } from '../../GameEvent';

/** Sent on `JzlxService`. */
export const JZLXServiceEvents = {
  JuezhanlingxiaoBegin: 'JZLXServiceEvents.JuezhanlingxiaoBegin',
  JuezhanlingxiaoEnd: 'JZLXServiceEvents.JuezhanlingxiaoEnd',
  JueZhanLingXiaoNpcClick: eventName<{ uid: string }>('JZLXServiceEvents.JueZhanLingXiaoNpcClick'),
  JuezhanlingxiaoOccupyEnd: 'JZLXServiceEvents.JuezhanlingxiaoOccupyEnd',
  JuezhanlingxiaoOccupyWarChange: 'JZLXServiceEvents.JuezhanlingxiaoOccupyWarChange',
  JuezhanlingxiaoOccupyBegin: 'JZLXServiceEvents.JuezhanlingxiaoOccupyBegin',
  JuezhanlingxiaoOccupyChange: 'JZLXServiceEvents.juezhanlingxiaoOccupyChange',
  JuezhanlingxiaoIslandChange: 'JZLXServiceEvents.JuezhanlingxiaoIslandChange',
  JuezhanlingxiaoMassChange: 'JZLXServiceEvents.JuezhanlingxiaoMassChange',
  JuezhanlingxiaoCityWarChange: 'JZLXServiceEvents.JuezhanlingxiaoCityWarChange',
  JuezhanlingxiaoCityWarEnd: eventName<msgJuezhanlingxiao.SCJuezhanlingxiaoCityWarEnd>(
    'JZLXServiceEvents.JuezhanlingxiaoCityWarEnd',
  ),
  JuezhanlingxiaoMassWarChange: 'JZLXServiceEvents.JuezhanlingxiaoMassWarChange',
  JuezhanlingxiaoMassWarEnd: eventName<msgJuezhanlingxiao.SCJuezhanlingxiaoMassWarEnd>(
    'JZLXServiceEvents.JuezhanlingxiaoMassWarEnd',
  ),
  JuezhanlingxiaobossChange: 'JZLXServiceEvents.JuezhanlingxiaobossChange',
  JuezhanlingxiaobossWarChange: 'JZLXServiceEvents.JuezhanlingxiaobossWarChange',
  JuezhanlingxiaobossReward: eventName<msgJuezhanlingxiao.SCJuezhanlingxiaobossReward>(
    'JZLXServiceEvents.JuezhanlingxiaobossReward',
  ),
} as const;
