export const texts = {
  'copy.bossTips': '还需进行{p0}次战斗可以挑战首领',
  'copy.needconditon': '主角{p0}级，通关前置关卡后开启',
};
