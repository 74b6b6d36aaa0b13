/**
 * `npm run build`: the game as it is published, in dist/.
 * `npm run build -- <platform> [settings file]`: the game for that platform, in build/publish/<platform>/.
 */
import { existsSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { join, resolve } from 'node:path';
import { PlatformType } from '@/core/const/platform';
import { alone } from '../content/lock';
import { forkScript, giveUp, runTask } from '../processes';
import { CACHE, inProject, shortName } from '../project';
import { readDeployment } from '../publish/deployment';
import { renewDist, renewFolder } from '../publish/dist';
import { entrySize, publishMiniGame } from '../publish/publishMiniGame';
import { publishPage } from '../publish/publishPage';

const PLATFORMS: string[] = Object.values(PlatformType);
const MINI_GAMES: string[] = [PlatformType.Wechat, PlatformType.QQGame];

// Any other value, left over in the caller's shell, would bring src/dev into the published game.
process.env.NODE_ENV = 'production';

const [platform, settingsFile = `deploy/${platform}.jsonc`] = process.argv.slice(2);
await alone(join(CACHE, 'publishing.lock'), platform ? buildForPlatform : buildForLocalWorld);

async function buildForLocalWorld(): Promise<void> {
  await renewDist(drawContent, publishPage);
  console.log('Built dist/. `npm start` plays it.');
}

/** Drawing alone keeps half of the cores busy, so the others encode meanwhile what is drawn. */
async function drawContent(): Promise<void> {
  const encoder = forkScript('tools/publish/encodeDrawn.ts');
  if (encoder.pid) setPriority(encoder.pid, constants.priority.PRIORITY_LOW);
  await runTask('content');
  encoder.kill();
}

async function buildForPlatform(): Promise<void> {
  if (!PLATFORMS.includes(platform))
    giveUp(`There is no platform "${platform}", only ${PLATFORMS.join(', ')}.`);
  if (!existsSync(settingsFile))
    giveUp(`${settingsFile} is missing. Make it of deploy/settings.example.jsonc.`);
  const deployment = readDeployment(platform, resolve(settingsFile));
  const folder = inProject(`build/publish/${platform}`);
  const isMiniGame = MINI_GAMES.includes(platform);

  await (isMiniGame ? runTask('content') : drawContent());
  const publish = isMiniGame ? publishMiniGame : publishPage;
  await renewFolder(folder, `${folder}.last`, draft => publish(draft, deployment));
  console.log(`Built ${shortName(folder)}/. docs/platforms.md tells what to do with it.`);
  if (isMiniGame) console.log(`Its entry package has ${(entrySize(folder) / 2 ** 20).toFixed(2)} MB.`);
}
