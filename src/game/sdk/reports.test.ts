/*
 * Runs four adapters against fake platforms and counts the reports that reach the desk while the
 * user record is still bare. A zero balance must be sent as 0, not left out, and no report may be
 * lost for want of player data.
 */
import { expect, test, vi } from 'vitest';
import { PlatformType } from '@/core/const/platform';
import { Desk } from '@/dev/platforms/Desk';
import { FAKE_SETTINGS, fakePlatform } from '@/dev/platforms/fakePlatform';
import { registerLoginClasses } from '@/registerClasses';
import { sdkFor } from './adapters';

registerLoginClasses();

const role = { zoneId: '10', zoneName: '10', roleId: '', roleName: '', roleLevel: 1, power: 0, vip: 0 };

// Torvik's adapters take all three kinds; Quick's drop `selectServer`, hence 3 and 2.
test.each([
  [PlatformType.Torvik, 3],
  [PlatformType.TorvikAndroid, 3],
  [PlatformType.Quick, 2],
  [PlatformType.QuickApk, 2],
])(
  '%s hears %i reports of a login that is faster than the services, without diamonds',
  async (platform, count) => {
    const desk = new Desk({ account: 'alice', channel: '', onPaid() {} });
    const globals = { ...fakePlatform(platform, desk), gEnv: FAKE_SETTINGS };
    for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
    const sdk = sdkFor(platform);
    // Comes before the reports, since the shell adapters open their bridge here.
    await sdk.init();
    await sdk.reportData('selectServer', {});
    await sdk.reportData('enterGame', role);
    await sdk.reportData('createRole', role);
    // `\W+` spans the quotes and colon, and also the backslashes where a record is JSON text
    // inside JSON. Ignoring case lets `GameBalance` count too.
    expect(JSON.stringify(desk.calls).match(/balance\W+0/gi)).toHaveLength(count);
  },
);
