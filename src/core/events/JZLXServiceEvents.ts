/** Sent on `JzlxService`. */
export const JZLXServiceEvents = {
  JuezhanlingxiaoBegin: 'JZLXServiceEvents.JuezhanlingxiaoBegin',
  JuezhanlingxiaoEnd: 'JZLXServiceEvents.JuezhanlingxiaoEnd',
  JueZhanLingXiaoNpcClick: 'JZLXServiceEvents.JueZhanLingXiaoNpcClick',
  JuezhanlingxiaoOccupyEnd: 'JZLXServiceEvents.JuezhanlingxiaoOccupyEnd',
  JuezhanlingxiaoOccupyWarChange: 'JZLXServiceEvents.JuezhanlingxiaoOccupyWarChange',
  JuezhanlingxiaoOccupyBegin: 'JZLXServiceEvents.JuezhanlingxiaoOccupyBegin',
  JuezhanlingxiaoOccupyChange: 'JZLXServiceEvents.juezhanlingxiaoOccupyChange',
  JuezhanlingxiaoIslandChange: 'JZLXServiceEvents.JuezhanlingxiaoIslandChange',
  JuezhanlingxiaoMassChange: 'JZLXServiceEvents.JuezhanlingxiaoMassChange',
  JuezhanlingxiaoCityWarChange: 'JZLXServiceEvents.JuezhanlingxiaoCityWarChange',
  JuezhanlingxiaoCityWarEnd: 'JZLXServiceEvents.JuezhanlingxiaoCityWarEnd',
  JuezhanlingxiaoMassWarChange: 'JZLXServiceEvents.JuezhanlingxiaoMassWarChange',
  JuezhanlingxiaoMassWarEnd: 'JZLXServiceEvents.JuezhanlingxiaoMassWarEnd',
  JuezhanlingxiaobossChange: 'JZLXServiceEvents.JuezhanlingxiaobossChange',
  JuezhanlingxiaobossWarChange: 'JZLXServiceEvents.JuezhanlingxiaobossWarChange',
  JuezhanlingxiaobossReward: 'JZLXServiceEvents.JuezhanlingxiaobossReward',
} as const;
