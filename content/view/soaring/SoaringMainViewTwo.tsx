/*
 * Lays out the second edition of the pass window, without the road.
 */
import { PassWindow } from './passWindow';

/**
 * Shares the window script with the first edition; the task script, picture and red ids differ.
 */
export default (
  <PassWindow
    script="game/module/soaring/SoaringMainView"
    taskScript="game/module/soaring/SoaringTaskTwoView"
    picture="bg_feisheng2.jpg"
    firstRedId={300509}
  />
);
