/** The entry of the page: all that the login road needs. Services and windows follow in bundle.ts. */
import './arrayMethods';
import files from 'virtual:bundleFiles';
import { preparePage } from '@/framework/adapter/browserPage';
import { mainPackage } from '@/game/login/requestMainPackage';
import { Main } from './Main';
import { registerLoginClasses } from './registerClasses';

registerLoginClasses();
mainPackage.code = { files, import: () => import('./bundle') };
const main = new Main(preparePage());
if (import.meta.env.DEV || import.meta.env.MODE === 'test') void import('./dev').then(() => main.start());
else void main.start();
