/*
 * Sets up the start screen: an adapter script, the start script and a backdrop, whose own width is
 * the adapter's upper limit.
 */
import { Scene, Script } from '@content/kit';
import { BACKDROP_WIDTH, Backdrop } from '../view/login/pieces';

export default (
  <Scene size={[720, 1278]}>
    <Script of="framework/adapter/AdapterScene" adapterMaxWidth={BACKDROP_WIDTH} />
    <Script of="game/login/script/StartScript" />
    <Backdrop id="bgImage" skin="texture/bigImage/bg_login.jpg" />
  </Scene>
);
