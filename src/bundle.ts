/** The main package: services, tables, the schema and the way to every window. It comes during the login. */
import { LoadingLogic } from '@/game/login/LoadingLogic';
import { GameConfig } from './GameConfig';

GameConfig.init();
LoadingLogic.getInstance().mainJsLoadedCall();
