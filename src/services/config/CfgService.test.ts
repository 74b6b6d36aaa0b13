/*
 * Tests how the config tables get from the archive, or from single files, into CfgService by way
 * of ZipFileService. Each test serves made-up files, starts the zip service and then the config
 * service, and checks the rows and the list of paths that were requested. The cases are a restart
 * without a second fetch, a page that reads single files, and damaged content that is reported by
 * path and fetched again. Loader, page global and static flag are shared state, so they are put
 * back after each test.
 */
import { serveFiles } from '@test/support/engineFiles';
import { zipSync } from 'fflate';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { tableNames } from '@/config/tables';
import { ZipFileEvents } from '@/core/events/ZipFileEvents';
import { LANG } from '@/core/text/LANG';
import { loader } from '@/engine';
import { page } from '@/framework/adapter/platform/page';
import { type ServiceBase, ServiceEvents, ServiceState } from '../ServiceBase';
import { ServiceCenter } from '../ServiceCenter';
import { CfgService } from './CfgService';
import { ZipFileService } from './ZipFileService';

const ARCHIVE = 'cfg/config.bin';

let zip: ZipFileService;
let cfg: CfgService;

/**
 * Every table name gets a file, an empty list unless a text is given, so that a test fails only by
 * the table it damages. The language table has one row by default, which the tests count and look
 * up.
 */
function tableFiles(folder: string, texts: Record<string, string> = {}): Record<string, Uint8Array> {
  const all: Record<string, string> = { cfgLang: '[{"id":"hello","content":"你好{p0}"}]', ...texts };
  return Object.fromEntries(
    tableNames.map(name => [`${folder}${name}.json`, new TextEncoder().encode(all[name] ?? '[]')]),
  );
}

const completion = (service: ServiceBase) =>
  vi.waitFor(() => expect(service.status).toBe(ServiceState.Complete));

async function start(): Promise<void> {
  // One after the other: the config service is started only when the zip service is complete.
  for (const service of [zip, cfg]) {
    service.init();
    await completion(service);
  }
}

beforeEach(() => {
  zip = new ZipFileService();
  cfg = new CfgService();
  // Lets the config service reach the zip service made for this test through the usual getter.
  vi.spyOn(ServiceCenter, 'zipFileService', 'get').mockReturnValue(zip);
});

afterEach(() => {
  for (const path of loader.paths) loader.release(path);
  page.setGlobal('runtime', undefined);
  ZipFileService.isSupportZip = true;
  vi.restoreAllMocks();
});

test('the archive is read once a page: a restart completes at once with the same rows', async () => {
  const asked = serveFiles({ [ARCHIVE]: zipSync(tableFiles('')) });
  await start();
  expect(LANG('hello', '!')).toBe('你好!');
  const row = cfg.coreContainer.getLang('hello');

  // With the archive gone from the loader, a second read would have to fetch it, and the list of
  // requests would show it.
  loader.release(ARCHIVE);
  for (const service of [zip, cfg]) {
    service.clear();
    service.init();
    // Checked without waiting, because the restart has to complete within init itself.
    expect(service.status).toBe(ServiceState.Complete);
  }
  // Compares identity, not content: rows parsed a second time would be equal but not the same
  // object.
  expect(cfg.coreContainer.getLang('hello')).toBe(row);
  expect(asked).toEqual([ARCHIVE]);
});

test('a page with the global "runtime" reads the tables as single files', async () => {
  page.setGlobal('runtime', true);
  const asked = serveFiles(tableFiles('cfg/'));
  await start();
  expect(cfg.coreContainer.langMap.size).toBe(1);
  expect(asked).toHaveLength(tableNames.length);
});

const archiveWith = (texts?: Record<string, string>) => zipSync(tableFiles('', texts));
/** The directory at its end is sound, but the packed bytes of the first entry are not. */
const rotten = () => archiveWith().fill(0xff, 30 + `${tableNames[0]}.json`.length, 60);

// Each case has its name, a maker of the served bytes and the path that must be reported. The
// damage of the third starts behind the 30 bytes of a zip entry's local header and its file name,
// so the header stays readable.
test.each([
  ['a table that is no JSON', () => archiveWith({ cfgJump: '[{' }), 'cfg/cfgJump.json'],
  ['a table that is no list', () => archiveWith({ cfgJump: '{}' }), 'cfg/cfgJump.json'],
  ['an entry that does not inflate', rotten, `cfg/${tableNames[0]}.json`],
  ['a page in place of the archive', () => new TextEncoder().encode('<html>502</html>'), ARCHIVE],
])('%s stops the start by name, and a restart fetches it anew', async (_fault, damaged, path) => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const unreadable: string[] = [];
  zip.addEventListener(ZipFileEvents.Unreadable, ({ data }) => unreadable.push(data));
  // start() would not do for the damaged run, since it waits for both services to complete and the
  // config service must not.
  zip.addEventListener(ServiceEvents.ServiceComplete, () => cfg.init());
  serveFiles({ [ARCHIVE]: damaged() });
  zip.init();
  // Compares the whole list, so a second report or another path fails the test too.
  await vi.waitFor(() => expect(unreadable).toEqual([path]));
  expect(cfg.status).not.toBe(ServiceState.Complete);

  // Sound bytes under the same path: the restart can complete only if nothing of the damaged
  // answer was kept.
  serveFiles({ [ARCHIVE]: archiveWith() });
  zip.clear();
  cfg.clear();
  await start();
  expect(cfg.coreContainer.langMap.size).toBe(1);
});
