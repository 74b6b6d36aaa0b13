/** The main package of a mini-game, the subpackage "bundle": every window. It comes while the player is logging in. */
import { LoadingLogic } from '@/game/login/LoadingLogic';
import { GameConfig } from '../GameConfig';

GameConfig.init();
LoadingLogic.getInstance().mainJsLoadedCall();
