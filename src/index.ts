/** The entry of the page. */
import { preparePage } from '@/framework/adapter/browserPage';
import { GameConfig } from './GameConfig';
import { Main } from './Main';

GameConfig.init();
if (import.meta.env.DEV || import.meta.env.MODE === 'test') await import('./dev');
void new Main(preparePage()).start();
