export const texts = {
  'act44.time': '{p0}天{p1}小时后开启',
};
