/** The main package of a mini-game, the subpackage "bundle": services and windows. It comes during the login. */
import { LoadingLogic } from '@/game/login/LoadingLogic';
import { GameConfig } from '../GameConfig';

GameConfig.init();
LoadingLogic.getInstance().mainJsLoadedCall();
